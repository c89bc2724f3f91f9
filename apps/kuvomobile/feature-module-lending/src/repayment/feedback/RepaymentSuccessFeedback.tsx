/*
 * Shows that a payment has arrived, in stages. The amount and the method come from the transaction
 * and are there at once; the date of the record and the distribution follow when polling finds the
 * payment. Meanwhile `AvailableAgain` has the credit loaded anew and adds what can be spent again.
 * Neither of the two holds up the other, or the button that leaves.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { CupoState } from '@kuvo/shared-state'
import { Amount } from '@kuvo/ui-components'
import { Sunrise } from '@kuvo/ui-icons'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles, useTheme } from '@kuvo/ui-theme'
import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useCreditLoad } from '../../loading/useCreditLoad'
import { PaymentDetailsCard } from '../../payments/cards/PaymentDetailsCard'
import { PaymentDetailsDistributionCard } from '../../payments/cards/PaymentDetailsDistributionCard'
import { PaymentDistributionCard } from '../../payments/cards/PaymentDistributionCard'
import { usePaymentPolling } from '../../payments/data/payments'
import { useAppSelector } from '../../state/store'
import type { TransactionStatus } from '../data/transactions'
import { RepaymentStepWizardButton, RepaymentStepWizardContent, RepaymentStepWizardFooter } from '../wizard/StepWizard'

interface RepaymentSuccessFeedbackProps {
  transaction: TransactionStatus
  onExit: () => void
}

/** The money has arrived. Where it went to follows as soon as the books know it. */
export function RepaymentSuccessFeedback({ transaction, onExit }: RepaymentSuccessFeedbackProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repayment.feedback.success' })
  const { id, amount, paymentMethod } = transaction
  // Taken once, on the first render, so that the date doesn't move when the screen draws again. It
  // stands in until the polled record brings its own `paymentDate`.
  const [now] = useState(() => new Date().toISOString())
  const { data: payment } = usePaymentPolling({
    getPaymentInput: { clientPaymentId: id },
    // Null means that there is no record yet, so the polling goes on. The first record ends it,
    // even one that has no distributions; the cards below check for that themselves.
    shouldStop: (record) => record !== null,
  })
  const { ColorBackgroundBaseStrong } = useTheme()
  const styles = useStyles()
  return (
    <>
      <RepaymentStepWizardContent style={styles.content}>
        <View style={styles.scene}>
          <Sunrise ground={ColorBackgroundBaseStrong} />
        </View>
        <Text.Title variant="section" align="center">
          {t('title')}
        </Text.Title>
        <Amount value={amount} style={styles.amount} />
        <AvailableAgain />
        <PaymentDetailsCard amount={amount} paymentMethod={paymentMethod} paymentDate={payment?.paymentDate ?? now} />
        {payment?.paymentAmountDistribution && (
          <PaymentDetailsDistributionCard {...payment.paymentAmountDistribution} />
        )}
        {payment && payment.distributions.length > 0 && (
          <PaymentDistributionCard distributions={payment.distributions} />
        )}
      </RepaymentStepWizardContent>
      <RepaymentStepWizardFooter>
        <RepaymentStepWizardButton onPress={onExit}>{t('cta-label')}</RepaymentStepWizardButton>
      </RepaymentStepWizardFooter>
    </>
  )
}

/** What the payment is good for, once the credit line is known anew. */
function AvailableAgain() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repayment.feedback.success' })
  const { isDebtOutdated, kuvoCupo } = useAppSelector(({ lending }) => lending)
  const { reload } = useCreditLoad()
  // The `void` matters: the effect returns what `load` returns, and React would take a promise for
  // a cleanup function. As an effect event it calls the latest `reload`, though the effect runs
  // only when this appears.
  const load = useEffectEvent(() => void reload())
  useEffect(() => load(), [])
  const styles = useStyles()
  // While the debt counts as outdated, the balance may still be the one from before the payment,
  // so nothing is promised yet. A credit line in another state than AVAILABLE, or with a balance
  // of 0, has no good news to tell either.
  if (isDebtOutdated || kuvoCupo.state.value !== CupoState.AVAILABLE || !kuvoCupo.remainingBalance) return null
  return (
    <View style={styles.news}>
      <Icon name="sun-horizon" size={20} />
      <Text.Title>{t('available', { amount: formatCurrency(kuvoCupo.remainingBalance) })}</Text.Title>
    </View>
  )
}

/**
 * The negative side margin lets the scene reach further out on both sides than the rest of the
 * content.
 */
const useStyles = makeStyles((theme) => ({
  content: { gap: theme.Spacing16 },
  scene: { marginHorizontal: -theme.Spacing24 },
  amount: { alignSelf: 'center' },
  news: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: theme.Spacing8,
    paddingVertical: theme.Spacing8,
    paddingHorizontal: theme.Spacing16,
    borderRadius: theme.BorderRadiusRoundFull,
    backgroundColor: theme.uiKit.colors.orange[100],
  },
}))
