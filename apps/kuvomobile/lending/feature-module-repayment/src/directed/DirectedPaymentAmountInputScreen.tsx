import { formatCurrency } from '@kuvo/currency-util-format'
import { lendingSlice, OutdatedNotice, useAppDispatch } from '@kuvo/shared-feature-lending'
import { EntryPoint } from '@kuvo/shared-state'
import { CurrencyInput, EmptyState } from '@kuvo/ui-components'
import { SceneWallet } from '@kuvo/ui-icons'
import { Button, Text } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleLendingRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useRef } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { MINIMUM_AMOUNT_COP, PaymentType } from '../constants'
import { PurchasePINs } from '../corresponsal/PurchasePINs'
import type { BnplTransaction } from '../data/purchase'
import { useRepayment } from '../flow/RepaymentContext'
import { LoanInformationBanner } from '../method/LoanInformationBanner'
import { RepaymentStepWizardButton, RepaymentStepWizardContent, RepaymentStepWizardFooter } from '../wizard/StepWizard'
import { amountMeantBy, isTooLittleToPay, roundedMaxAmountOf } from './amounts'
import { DirectedPaymentPage, type DirectedPaymentStepProps } from './DirectedPaymentPage'
import { TermsConditionsText } from './TermsConditionsText'
import { type AmountForm, useAmountValidation } from './useAmountValidation'
import { useDirectedPaymentNavigation } from './useDirectedPaymentNavigation'

export type DirectedPaymentAmountInputProps = DirectedPaymentStepProps

/** How much to pay of one purchase. */
export function DirectedPaymentAmountInputScreen() {
  useForgetPurchase()
  return <DirectedPaymentPage Step={Step} />
}

/** The purchase counts for the steps that follow this one only: no other payment may inherit it. */
function useForgetPurchase() {
  const { resetContext } = useRepayment()
  const forget = useEffectEvent(resetContext)
  useFocusEffect(useCallback(() => forget(), []))
  useEffect(() => () => forget(), [])
}

const Step = (props: DirectedPaymentAmountInputProps) =>
  isTooLittleToPay(props.purchase) ? <TooLittle {...props.purchase} /> : <AmountStep {...props} />

function AmountStep({ purchase, refetchOutdated }: DirectedPaymentAmountInputProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'directed-payment.amount-input' })
  const { setAmount, setAmountType, setOwedAtChoice, setBnplTransaction } = useRepayment()
  const navigation = useKuvoNavigation()
  const dispatch = useAppDispatch()
  const styles = useStyles()
  const { control, setError, clearErrors, setValue, formState } = useForm<AmountForm>()
  const amount = useWatch({ control, name: 'amount' })
  const roundedMaxAmount = roundedMaxAmountOf(purchase)
  const { isValid } = useAmountValidation({ amount, roundedMaxAmount, setError, clearErrors })
  const { id, ally, totalDebtToDate } = purchase
  const storeName = ally?.name || ally?.slug || t('unknown-store')

  // Whoever pays all still does when the debt is loaded anew, perhaps the next morning.
  const lastMaxAmount = useRef(roundedMaxAmount)
  useEffect(() => {
    if (amount === lastMaxAmount.current) setValue('amount', roundedMaxAmount)
    lastMaxAmount.current = roundedMaxAmount
  }, [amount, roundedMaxAmount, setValue])

  function goOn() {
    setAmount(amountMeantBy(amount, purchase))
    setAmountType(amount === roundedMaxAmount ? PaymentType.TOTAL : PaymentType.OTHER)
    setOwedAtChoice(purchase.totalDebtToDateValue)
    setBnplTransaction({ id, storeName, storeLogoUrl: ally?.logo })
    dispatch(lendingSlice.actions.updateRepaymentEntryPoint(EntryPoint.TRANSACTION_DETAILS))
    // Another payment may lie open below, with its own choice of method: this one gets a new one.
    navigation.navigate(FeatureModuleLendingRoutes.REPAY_METHOD_SELECTION, undefined, { pop: false })
  }

  return (
    <>
      <RepaymentStepWizardContent style={styles.content}>
        <View style={styles.head}>
          <Text.Body>{t('step')}</Text.Body>
          <Text.Display>{t('title')}</Text.Display>
        </View>
        {refetchOutdated && <OutdatedNotice message={t('outdated')} onRetry={refetchOutdated} />}
        <PurchasePINs loanId={id} />
        <CurrencyInput
          control={control}
          name="amount"
          label={t('label')}
          placeholder="$ 0"
          error={formState.errors.amount?.message}
          returnKeyType="done"
        />
        <View style={styles.loan}>
          <LoanInformationBanner storeName={storeName} storeLogoUrl={ally?.logo ?? undefined} loanId={id} />
          <View style={styles.debt}>
            <View style={styles.total}>
              <Text.Body>{t('total-debt')}</Text.Body>
              <Text.Interactive variant="large" intensity="strong">
                {totalDebtToDate}
              </Text.Interactive>
            </View>
            <Button.Secondary size="sm" onPress={() => setValue('amount', roundedMaxAmount)}>
              {t('add-total')}
            </Button.Secondary>
          </View>
        </View>
      </RepaymentStepWizardContent>
      <RepaymentStepWizardFooter>
        <TermsConditionsText />
        <RepaymentStepWizardButton disabled={!isValid || Boolean(refetchOutdated)} onPress={goOn}>
          {t('continue')}
        </RepaymentStepWizardButton>
      </RepaymentStepWizardFooter>
    </>
  )
}

/** No payment may be as small as what is left of this purchase. */
function TooLittle({ totalDebtToDate }: BnplTransaction) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'directed-payment.too-little' })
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
    gap: theme.Spacing16,
    padding: theme.Spacing16,
  },
  total: { flex: 1 },
}))
