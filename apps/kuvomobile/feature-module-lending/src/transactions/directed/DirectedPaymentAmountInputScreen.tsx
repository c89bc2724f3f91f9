/*
 * Lets a person choose how much to pay of one purchase and hands the choice to the repayment
 * steps. `Step` loads the purchase named by the route and shows a skeleton, a retry, a notice that
 * too little is left, or the form. The form writes the amount, its type and the purchase into the
 * repayment context and then opens the method selection. The screen clears the type, the method
 * and the purchase there each time that it gets focus, and once more when it goes away.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { CurrencyInput, EmptyState, LoadFailed } from '@kuvo/ui-components'
import { SceneWallet } from '@kuvo/ui-icons'
import { Button, Text } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleLendingRoutes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { MINIMUM_AMOUNT_COP, PaymentType } from '../../repayment/constants'
import { RepaymentSkeleton } from '../../repayment/entry/RepaymentSkeleton'
import { useRepayment } from '../../repayment/flow/RepaymentContext'
import { LoanInformationBanner } from '../../repayment/method/LoanInformationBanner'
import {
  RepaymentStepWizardButton,
  RepaymentStepWizardContent,
  RepaymentStepWizardFooter,
} from '../../repayment/wizard/StepWizard'
import { type BnplTransaction, useBnplTransaction } from '../data/transactions'
import { isTooLittleToPay, roundedMaxAmountOf } from './amounts'
import { DirectedPaymentPage } from './DirectedPaymentPage'
import { TermsConditionsText } from './TermsConditionsText'
import { type AmountForm, useAmountValidation } from './useAmountValidation'
import { useDirectedPaymentNavigation } from './useDirectedPaymentNavigation'

export interface DirectedPaymentAmountInputProps {
  transactionId: string
}

/** How much to pay of one purchase. */
export function DirectedPaymentAmountInputScreen() {
  useForgetPurchase()
  return (
    <DirectedPaymentPage>
      <Step />
    </DirectedPaymentPage>
  )
}

/** The purchase counts for the steps that follow this one only: no other payment may inherit it. */
function useForgetPurchase() {
  const { resetContext } = useRepayment()
  const forget = useEffectEvent(resetContext)
  // Coming back from a later step forgets the choice as well, and `goOn` writes it again on the
  // next press. Nothing may be forgotten on losing focus: that happens just as the method
  // selection opens, which needs the purchase.
  useFocusEffect(useCallback(() => forget(), []))
  // The outer function does nothing on mount and only returns the cleanup, so this forgets when
  // the screen is removed for good.
  useEffect(() => () => forget(), [])
}

function Step() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'transactions.details' })
  // The route may come without any params; the fallbacks keep the destructuring from throwing
  // then.
  const { transactionId = '' } = useKuvoRoute<Partial<DirectedPaymentAmountInputProps>>().params ?? {}
  const { transaction, isLoading, refetch } = useBnplTransaction(transactionId)
  // Has to come before the check for a missing purchase, or the failure would show up while the
  // purchase is still on its way.
  if (isLoading) return <RepaymentSkeleton />
  if (!transaction) return <LoadFailed title={t('load-failed')} onRetry={refetch} />
  return isTooLittleToPay(transaction) ? <TooLittle {...transaction} /> : <AmountStep {...transaction} />
}

function AmountStep(purchase: BnplTransaction) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'directed-payment.amount-input' })
  const { setAmount, setAmountType, setBnplTransaction } = useRepayment()
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  const { control, setError, clearErrors, setValue, formState } = useForm<AmountForm>()
  const amount = useWatch({ control, name: 'amount' })
  const roundedMaxAmount = roundedMaxAmountOf(purchase)
  // The input gets no rules of its own. The check is made in this hook, which receives `setError`
  // and `clearErrors`, and the input shows the message from the form's state.
  const { isValid } = useAmountValidation({ amount, roundedMaxAmount, setError, clearErrors })
  const { id, ally, totalDebtToDate } = purchase
  // With `||`, an empty name gives way to the slug too, which `??` wouldn't do.
  const storeName = ally?.name || ally?.slug

  // Checks nothing itself and relies on the button being disabled while the amount isn't valid.
  // The context is filled before the navigation, so that the next step finds the choice there.
  function goOn() {
    setAmount(amount)
    // Only the exact maximum is the total: with a maximum of 50,000, paying 50,000 gives TOTAL and
    // 49,999 gives OTHER.
    setAmountType(amount === roundedMaxAmount ? PaymentType.TOTAL : PaymentType.OTHER)
    // Once a purchase is set, `useHasChosenAmount` is content with any amount above 0 and no
    // longer compares it with the client's `fullPayment`.
    setBnplTransaction({ id, storeName, storeLogoUrl: ally?.logo })
    navigation.navigate(FeatureModuleLendingRoutes.REPAY_METHOD_SELECTION)
  }

  return (
    <>
      <RepaymentStepWizardContent style={styles.content}>
        <View style={styles.head}>
          <Text.Body>{t('step')}</Text.Body>
          <Text.Display>{t('title')}</Text.Display>
        </View>
        <CurrencyInput
          control={control}
          name="amount"
          label={t('label')}
          placeholder="$ 0"
          error={formState.errors.amount?.message}
        />
        <View style={styles.loan}>
          <LoanInformationBanner storeName={storeName ?? ''} storeLogoUrl={ally?.logo ?? undefined} loanId={id} />
          <View style={styles.debt}>
            <View>
              <Text.Body>{t('total-debt')}</Text.Body>
              <Text.Interactive variant="large" intensity="strong">
                {totalDebtToDate}
              </Text.Interactive>
            </View>
            {roundedMaxAmount > 0 && (
              <Button.Secondary size="sm" onPress={() => setValue('amount', roundedMaxAmount)}>
                {t('add-total')}
              </Button.Secondary>
            )}
          </View>
        </View>
      </RepaymentStepWizardContent>
      <RepaymentStepWizardFooter>
        <TermsConditionsText />
        <RepaymentStepWizardButton disabled={!isValid} onPress={goOn}>
          {t('continue')}
        </RepaymentStepWizardButton>
      </RepaymentStepWizardFooter>
    </>
  )
}

/** No payment may be as small as what is left of this purchase. */
function TooLittle({ totalDebtToDate }: BnplTransaction) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'directed-payment.too-little' })
  // While this is loading, the button is disabled as well, so a second press can't start the same
  // thing twice.
  const { handleRegularPayment, isLoading } = useDirectedPaymentNavigation()
  return (
    <>
      <EmptyState
        Scene={SceneWallet}
        title={t('title', { debt: totalDebtToDate })}
        description={t('description', { amount: formatCurrency(MINIMUM_AMOUNT_COP) })}
      />
      <RepaymentStepWizardFooter>
        <RepaymentStepWizardButton isLoading={isLoading} disabled={isLoading} onPress={handleRegularPayment}>
          {t('cta')}
        </RepaymentStepWizardButton>
      </RepaymentStepWizardFooter>
    </>
  )
}

/**
 * The loan card hides what overflows, so that the banner inside doesn't stick out over its rounded
 * corners.
 */
const useStyles = makeStyles((theme) => ({
  content: { gap: theme.Spacing24 },
  head: { gap: theme.Spacing8 },
  loan: {
    overflow: 'hidden',
    borderRadius: theme.BorderRadiusRound24,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
  debt: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.Spacing16,
    padding: theme.Spacing16,
  },
}))
