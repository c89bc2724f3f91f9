import { ampli } from '@kuvo/data-access-analytics'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { useGoHome } from '@kuvo/util-navigation'
import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { Ending } from './Ending'

export function GeneralError() {
  const { t } = useTranslation('feature-journey-originations', { keyPrefix: 'general-error' })
  const goHome = useGoHome()
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused) AppSessionMonitor.track('GENERAL_ERROR_SCREEN_VIEW')
  }, [isFocused])
  function leave() {
    ampli.papRecoverableErrorContinue()
    goHome()
  }
  return (
    <Ending
      isCentred
      testID="general-error-screen"
      title={t('title')}
      description={t('description')}
      action={t('actions.retry')}
      onLeave={leave}
    />
  )
}
