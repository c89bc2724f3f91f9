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

  store.dispatch(mainActions.setScreenName({ screenName }))
  RegisterScreenNameProps.update({ screenName, params })
  if (!shouldNotFireEvent) ampli.viewScreen({ screenName, params })
}

export const screenViews = { ref, onReady: announceScreen, onStateChange: announceScreen }
