import { ampli } from '../ampli'
import { type AppStore, RouteHandlerPlugin, type ScreenRecord } from './RouteHandlerPlugin'

let plugin: RouteHandlerPlugin | undefined
let store: AppStore | undefined

/** Holds the one plugin that knows the current screen. */
export const RegisterScreenNameProps = {
  init(screen: ScreenRecord) {
    if (plugin) return
    plugin = new RouteHandlerPlugin(screen, this.update.bind(this))
    if (store) plugin.setStore(store)
    ampli.client.add(plugin)
  },

  update(screen: ScreenRecord) {
    this.init(screen)
    plugin?.setProps(screen)
  },

  setStore(appStore: AppStore) {
    if (appStore === store) return
    store = appStore
    plugin?.setStore(appStore)
  },

  /** For the rest of the process: the plugin stays held, so nothing adds it again. */
  remove() {
    ampli.client.remove('screen-name-adder-plugin')
  },
}
