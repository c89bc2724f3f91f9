import { restoreInAppMessages, suppressInAppMessages } from '@kuvo/data-access-communications'
import { restoreSurveys, suppressSurveys } from '@kuvo/data-access-surveys'
import { ToastsContext } from '@kuvo/ui-components'
import { use, useEffect, useEffectEvent } from 'react'

/** Nothing lies over the journey while somebody pays: no messages, surveys or toasts. */
export function useOverlaySuppression() {
  const { suppressToasts, restoreToasts } = use(ToastsContext)
  const suppress = useEffectEvent(() => {
    suppressInAppMessages()
    suppressSurveys()
    suppressToasts()
  })
  const restore = useEffectEvent(() => {
    restoreInAppMessages()
    restoreSurveys()
    restoreToasts()
  })
  useEffect(() => {
    suppress()
    return () => restore()
  }, [])
}
