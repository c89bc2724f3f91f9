import { SceneApprove } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { exactly } from '../exactly'
import { ChooseAnew } from '../flow/ChooseAnew'
import { useRepayment } from '../flow/RepaymentContext'
import { useHasChosenAmount } from '../flow/useHasChosenAmount'
import { usePay } from '../flow/usePay'
import { PaidPurchase } from '../method/PaidPurchase'
import { RepaymentStepWizard } from '../wizard/StepPage'
import {
  RepaymentStepWizardButton,
  RepaymentStepWizardContent,
  RepaymentStepWizardFooter,
  RepaymentStepWizardParagraph,
  RepaymentStepWizardTitle,
} from '../wizard/StepWizard'
import { NequiInformationCard } from './NequiInformationCard'

interface RepaymentNequiConfirmationScreenProps {
  phoneNumber: string
  fullName: string
}

/** The last look before the wallet is asked for the money. */
export function RepaymentNequiConfirmationScreen({ phoneNumber, fullName }: RepaymentNequiConfirmationScreenProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repayment.nequi' })
  const { amount, bnplTransaction } = useRepayment()
  const { pay, isPaying } = usePay()
  const styles = useStyles()
  const hasChosenAmount = useHasChosenAmount()
  if (!hasChosenAmount) return <ChooseAnew />
  return (
    <RepaymentStepWizard>
      <PaidPurchase purchase={bnplTransaction} />
      <RepaymentStepWizardContent>
        <View style={styles.scene}>
          <SceneApprove width={240} />
        </View>
        <RepaymentStepWizardTitle>{t('title')}</RepaymentStepWizardTitle>
        <RepaymentStepWizardParagraph>{t('message')}</RepaymentStepWizardParagraph>
        <View style={styles.card}>
          <NequiInformationCard phoneNumber={phoneNumber} amount={amount} fullName={fullName} />
        </View>
      </RepaymentStepWizardContent>
      <RepaymentStepWizardFooter>
        <RepaymentStepWizardButton disabled={amount <= 0} isLoading={isPaying} onPress={() => pay({ method: 'NEQUI' })}>
          {t('pay', { amount: exactly(amount) })}
        </RepaymentStepWizardButton>
      </RepaymentStepWizardFooter>
    </RepaymentStepWizard>
  )
}

const useStyles = makeStyles((theme) => ({
  scene: { alignItems: 'center', marginVertical: theme.Spacing16 },
  card: { marginTop: theme.Spacing24 },
}))
