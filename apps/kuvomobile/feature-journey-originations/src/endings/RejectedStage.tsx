import { ampli } from '@kuvo/data-access-analytics'
import { OriginationContext, OriginationsModuleHooks } from '@kuvo/feature-module-originations'
import { Header } from '@kuvo/ui-components-mobile'
import { Button, Logo, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { use } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ScreenLayout } from '../layout/ScreenLayout'
import { useExitLabel } from './useExitLabel'

export function RejectedStage() {
  const { t } = useTranslation('feature-journey-originations', { keyPrefix: 'rejected' })
  const { handleExit } = use(OriginationContext)
  const { clearPreapprovalMutation } = OriginationsModuleHooks.useCreatePreapproval()
  function leave() {
    clearPreapprovalMutation.mutate()
    ampli.papExploreKuvo({ exitStep: 'rejected' })
    handleExit()
  }
  return (
    <ScreenLayout
      testID="rejected-stage"
      header={
        <Header.Root>
          <Header.MainContent>
            <Logo.Primary size="xs" />
          </Header.MainContent>
        </Header.Root>
      }
      footer={
        <Button.Primary isFullWidth onPress={leave}>
          {useExitLabel(t('buttons.redirect'))}
        </Button.Primary>
      }
    >
      <View style={useStyles().body}>
        <Text.Display intensity="strong" role="heading">
          {t('title')}
        </Text.Display>
        <Text.Body variant="large">{t('description')}</Text.Body>
      </View>
    </ScreenLayout>
  )
}

const useStyles = makeStyles((theme) => ({ body: { alignItems: 'flex-start', gap: theme.Spacing32 } }))
