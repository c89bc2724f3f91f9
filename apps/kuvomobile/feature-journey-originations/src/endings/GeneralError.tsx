import { ampli } from '@kuvo/data-access-analytics'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useGoHome } from '@kuvo/util-navigation'
import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { KuvomobileFeatureJourneyOriginationsJourneyComponents } from '../layout/KuvomobileFeatureJourneyOriginationsJourneyComponents'

const { ScreenLayout } = KuvomobileFeatureJourneyOriginationsJourneyComponents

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
    <ScreenLayout
      testID="general-error-screen"
      footer={
        <Button.Primary isFullWidth onPress={leave}>
          {t('actions.retry')}
        </Button.Primary>
      }
    >
      <View style={useStyles().body}>
        <Text.Display intensity="strong" align="center" role="heading">
          {t('title')}
        </Text.Display>
        <Text.Body align="center">{t('description')}</Text.Body>
      </View>
    </ScreenLayout>
  )
}

const useStyles = makeStyles((theme) => ({ body: { alignItems: 'center', gap: theme.Spacing8 } }))
