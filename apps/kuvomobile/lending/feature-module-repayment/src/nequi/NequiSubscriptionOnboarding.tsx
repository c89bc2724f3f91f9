import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { SceneWallet } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleLendingRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { RepaymentStepWizard } from '../wizard/StepPage'
import {
  RepaymentStepWizardButton,
  RepaymentStepWizardContent,
  RepaymentStepWizardFooter,
  RepaymentStepWizardParagraph,
  RepaymentStepWizardTitle,
} from '../wizard/StepWizard'

/** Says once what linking the wallet is good for. */
export function NequiSubscriptionOnboarding() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'nequi.subscription.onboarding' })
  const navigation = useKuvoNavigation()

  function goOn() {
    void AppStorage.setItem(StorageKeys.SKIP_NEQUI_SUBSCRIPTION_ONBOARDING, 'true').catch(() => {})
    navigation.navigate(FeatureModuleLendingRoutes.NEQUI_SUBSCRIPTION_ACCEPTANCE)
  }

  return (
    <RepaymentStepWizard>
      <RepaymentStepWizardContent>
        <View style={useStyles().scene}>
          <SceneWallet width={240} />
        </View>
        <RepaymentStepWizardTitle>{t('title')}</RepaymentStepWizardTitle>
        <RepaymentStepWizardParagraph>{t('message')}</RepaymentStepWizardParagraph>
      </RepaymentStepWizardContent>
      <RepaymentStepWizardFooter>
        <RepaymentStepWizardButton onPress={goOn}>{t('continue')}</RepaymentStepWizardButton>
      </RepaymentStepWizardFooter>
    </RepaymentStepWizard>
  )
}

const useStyles = makeStyles((theme) => ({ scene: { alignItems: 'center', marginVertical: theme.Spacing32 } }))
