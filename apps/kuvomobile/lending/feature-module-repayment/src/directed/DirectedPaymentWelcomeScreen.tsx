import { SceneWallet } from '@kuvo/ui-icons'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleLendingRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { RepaymentStepWizardButton, RepaymentStepWizardContent, RepaymentStepWizardFooter } from '../wizard/StepWizard'
import { DirectedPaymentPage, type DirectedPaymentStepProps } from './DirectedPaymentPage'
import { TermsConditionsText } from './TermsConditionsText'

export type DirectedPaymentWelcomeProps = DirectedPaymentStepProps

const benefits = [
  ['bag', 'one-purchase'],
  ['money-wavy', 'any-amount'],
  ['wallet', 'credit-line'],
] as const

/** Says what a payment for one purchase is good for. */
export const DirectedPaymentWelcomeScreen = () => <DirectedPaymentPage Step={Welcome} />

function Welcome({ purchase: { id } }: DirectedPaymentWelcomeProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'directed-payment.welcome' })
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  return (
    <>
      <RepaymentStepWizardContent style={styles.content}>
        <DirectedPaymentWelcomeImage />
        <Text.Display align="center">{t('title')}</Text.Display>
        <View style={styles.benefits}>
          {benefits.map(([icon, text]) => (
            <View key={text} style={styles.benefit}>
              <Icon name={icon} size={24} />
              <Text.Body variant="large" style={styles.text}>
                {t(`benefits.${text}`)}
              </Text.Body>
            </View>
          ))}
        </View>
      </RepaymentStepWizardContent>
      <RepaymentStepWizardFooter>
        <TermsConditionsText />
        <RepaymentStepWizardButton
          onPress={() =>
            navigation.navigate(FeatureModuleLendingRoutes.DIRECTED_PAYMENT_AMOUNT_INPUT, { transactionId: id })
          }
        >
          {t('continue')}
        </RepaymentStepWizardButton>
      </RepaymentStepWizardFooter>
    </>
  )
}

const DirectedPaymentWelcomeImage = () => (
  <View style={useStyles().picture}>
    <SceneWallet width={264} />
  </View>
)

const useStyles = makeStyles((theme) => ({
  content: { gap: theme.Spacing24 },
  picture: { alignItems: 'center', height: 220 },
  benefits: { gap: theme.Spacing16 },
  benefit: { flexDirection: 'row', alignItems: 'flex-start', gap: theme.Spacing12 },
  text: { flex: 1 },
}))
