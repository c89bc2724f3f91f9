import { lendingSlice, useAppDispatch } from '@kuvo/shared-feature-lending'
import { EntryPoint } from '@kuvo/shared-state'
import { FeatureModuleLendingRoutes, useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import { useMutation } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { AvailabilityStatuses, PaymentMethods } from '../constants'
import { useRepayment } from '../flow/RepaymentContext'
import { usePay } from '../flow/usePay'
import { useWarnOfPayment } from '../flow/useWarnOfPayment'
import { useWompiTokens } from '../nequi/data/wallet'
import { RepaymentStepWizardButton } from '../wizard/StepWizard'
import { usePaymentMethodsAvailability } from './usePaymentMethodsAvailability'

const Routes = FeatureModuleLendingRoutes

export function RepaymentMethodContinueButton() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repayment.method-selection' })
  const { amount, paymentMethod } = useRepayment()
  const { getPaymentMethodAvailability } = usePaymentMethodsAvailability()
  const { pay, isPaying } = usePay()
  const warnOfPayment = useWarnOfPayment()
  const openWallet = useOpenWallet()
  const navigation = useKuvoNavigation()

  function press() {
    switch (paymentMethod) {
      case PaymentMethods.CORRESPONSAL:
        return pay({ method: paymentMethod })
      // Nobody fills in a form only to read then that they have paid already.
      case PaymentMethods.PSE:
        return void warnOfPayment(() => navigation.navigate(Routes.REPAY_PSE_FORM))
      case PaymentMethods.NEQUI:
        return void warnOfPayment(() => openWallet.mutate())
    }
  }

  const isOpen =
    paymentMethod && getPaymentMethodAvailability(paymentMethod) !== AvailabilityStatuses.UNAVAILABLE && amount > 0
  return (
    <RepaymentStepWizardButton disabled={!isOpen} isLoading={isPaying || openWallet.isPending} onPress={press}>
      {t('continue')}
    </RepaymentStepWizardButton>
  )
}

/** Leads to the last look before the wallet is asked, or first to linking it. Whoever has left isn't led anywhere. */
function useOpenWallet() {
  const { getAvailableWompiNequiToken } = useWompiTokens()
  const isInSight = useIsInSight()
  const navigation = useKuvoNavigation()
  const dispatch = useAppDispatch()
  return useMutation({
    mutationFn: getAvailableWompiNequiToken,
    onSuccess({ reference }) {
      if (!isInSight()) return
      dispatch(lendingSlice.actions.updateNequiSubscriptionReference(reference ?? ''))
      if (reference) return navigation.navigate(Routes.REPAY_NEQUI_CONFIRMATION)
      dispatch(lendingSlice.actions.updateNequiSubscriptionEntryPoint(EntryPoint.REPAY_NEQUI_CONFIRMATION))
      navigation.navigate(Routes.NEQUI_SUBSCRIPTION)
    },
    onError: () => {
      if (isInSight()) navigation.navigate(Routes.REPAY_UNEXPECTED_ERROR)
    },
  })
}
