import { Amount } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { PaymentMethods } from '../constants'
import { ChooseAnew } from '../flow/ChooseAnew'
import { useRepayment } from '../flow/RepaymentContext'
import { useHasChosenAmount } from '../flow/useHasChosenAmount'
import { RepaymentStepWizardPickerGroup } from '../wizard/PickerGroup'
import { RepaymentStepWizard } from '../wizard/StepPage'
import {
  RepaymentStepWizardContent,
  RepaymentStepWizardFooter,
  RepaymentStepWizardLabel,
  RepaymentStepWizardTitle,
} from '../wizard/StepWizard'
import { RepaymentMethodOptionCorresponsal, RepaymentMethodOptionNequi, RepaymentMethodOptionPSE } from './options'
import { PaidPurchase } from './PaidPurchase'
import { RepaymentMethodContinueButton } from './RepaymentMethodContinueButton'
import { RepaymentCorresponsalTermsAndConditions, RepaymentPSETermsAndConditions } from './terms'
import { PaymentMethodDisabledWarning } from './warnings'

const { PSE, NEQUI, CORRESPONSAL } = PaymentMethods
const options = [
  { id: PSE, Content: RepaymentMethodOptionPSE },
  { id: NEQUI, Content: RepaymentMethodOptionNequi },
  { id: CORRESPONSAL, Content: RepaymentMethodOptionCorresponsal },
]

export function RepaymentMethodScreen() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repayment.method-selection' })
  const { amount, paymentMethod, setPaymentMethod, bnplTransaction } = useRepayment()
  const hasChosenAmount = useHasChosenAmount()
  const styles = useStyles()
  if (!hasChosenAmount) return <ChooseAnew />
  return (
    <RepaymentStepWizard>
      <PaidPurchase purchase={bnplTransaction} />
      <RepaymentStepWizardContent style={styles.content}>
        <View>
          <RepaymentStepWizardTitle>{t('title')}</RepaymentStepWizardTitle>
          <View style={styles.amount}>
            <RepaymentStepWizardLabel>{t('to-pay')}</RepaymentStepWizardLabel>
            <Amount value={amount} size="medium" isExact />
          </View>
        </View>
        <RepaymentStepWizardPickerGroup
          activeItemId={paymentMethod}
          items={options.map((option) => ({ ...option, onPress: () => setPaymentMethod(option.id) }))}
        />
        <PaymentMethodDisabledWarning />
      </RepaymentStepWizardContent>
      <RepaymentStepWizardFooter>
        {paymentMethod === PSE && <RepaymentPSETermsAndConditions />}
        {paymentMethod === CORRESPONSAL && <RepaymentCorresponsalTermsAndConditions />}
        <RepaymentMethodContinueButton />
      </RepaymentStepWizardFooter>
    </RepaymentStepWizard>
  )
}

const useStyles = makeStyles((theme) => ({
  content: { gap: theme.Spacing24 },
  amount: { marginTop: theme.Spacing16 },
}))
