import { ampli } from '@kuvo/data-access-analytics'
import { OriginationContext, OriginationsModuleHooks } from '@kuvo/feature-module-originations'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { use } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { KuvomobileFeatureJourneyOriginationsJourneyComponents } from '../layout/KuvomobileFeatureJourneyOriginationsJourneyComponents'

const { ScreenLayout } = KuvomobileFeatureJourneyOriginationsJourneyComponents

export function ExpiredApplication() {
  const { t } = useTranslation('feature-journey-originations', { keyPrefix: 'expired-application' })
  const { handleExit } = use(OriginationContext)
  const { clearPreapprovalMutation } = OriginationsModuleHooks.useCreatePreapproval()
  function leave() {
    clearPreapprovalMutation.mutate()
    ampli.papExpiredApplicationContinue()
    handleExit()
  }
  return (
    <ScreenLayout
      testID="expired-application-screen"
      footer={
        <Button.Primary isFullWidth onPress={leave}>
          {t('actions.new-request')}
        </Button.Primary>
      }
    >
      <View style={useStyles().body}>
        <Text.Display variant="large" intensity="strong" role="heading">
          {t('title')}
        </Text.Display>
        <Text.Body>{t('description')}</Text.Body>
      </View>
    </ScreenLayout>
  )
}

const useStyles = makeStyles((theme) => ({ body: { alignItems: 'flex-start', gap: theme.Spacing8 } }))
