import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { FeatureModuleLendingRoutes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { isPending } from '../data/transactions'
import { useTransactionStatusPolling } from '../data/useTransactionStatusPolling'
import { RepaymentTransactionLoader } from './RepaymentTransactionLoader'

/** Waits about half a minute for the wallet's approval; the result screen goes on from there. */
export function RepaymentWaitingNequiTransactionScreen() {
  const reference = useKuvoRoute<{ reference: string }>().params?.reference ?? ''
  const navigation = useKuvoNavigation()
  useBackHandlerRemover()
  useTransactionStatusPolling({
    getTransactionStatusInput: { reference },
    retries: 30,
    shouldStop: (transaction) => Boolean(transaction) && !isPending(transaction),
    onStop: () =>
      navigation.replace(FeatureModuleLendingRoutes.REPAY_FEEDBACK, { reference, shouldNotFireEvent: true }),
  })
  return <RepaymentTransactionLoader />
}
