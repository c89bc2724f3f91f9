import { ampli, RegisterScreenNameProps } from '@kuvo/data-access-analytics'
import { mainActions } from '@kuvo/feature-main'
import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native'
import { store } from './services'

const ref = createNavigationContainerRef<ParamListBase>()
let shownKey: string | undefined

/** Tells analytics and the store which screen a person came to. */
function announceScreen() {
  const route = ref.getCurrentRoute()
  if (!route || route.key === shownKey) return
  shownKey = route.key
  const screenName = route.name
  const { ampliParams } = (route.params ?? {}) as { ampliParams?: { shouldNotFireEvent?: boolean } }
  const { shouldNotFireEvent = false, ...params } = ampliParams ?? {}
  const screen = { screenName, params }

  store.dispatch(mainActions.setScreenName({ screenName }))
  RegisterScreenNameProps.init(screen)
  // Events wait in line: this one changes the screen in its turn, so that the tap which led here keeps its own.
  if (shouldNotFireEvent) RegisterScreenNameProps.update(screen)
  else ampli.viewScreen(screen)
}

export const screenViews = { ref, onReady: announceScreen, onStateChange: announceScreen }
