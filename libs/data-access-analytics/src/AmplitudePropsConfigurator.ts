import { ampli } from './ampli'
import type { Properties } from './client/types'

export const AmplitudePropsConfigurator = () => configurator

const configurator = {
  initialize(userProperties?: Properties) {
    if (userProperties) ampli.identify(undefined, userProperties)
  },

  /** Later events belong to this user. Of the user record nothing that names a person is passed on. */
  initializeUser(userId: string, toggles: Record<string, unknown>, role?: string, _user?: unknown) {
    const togglesOn = Object.keys(toggles).filter((name) => toggles[name] === true || toggles[name] === 'on')
    ampli.identify(userId, { role: role ?? '', togglesOn })
  },

  /** Later events belong to nobody; the device stays the same. */
  forgetUser() {
    ampli.client.setUserId(undefined)
    ampli.setCommonProperties({ kuvoSessionId: undefined })
  },

  /** Later events carry this session's id. */
  setKuvoSessionId(kuvoSessionId: string) {
    ampli.setCommonProperties({ kuvoSessionId })
  },
}
