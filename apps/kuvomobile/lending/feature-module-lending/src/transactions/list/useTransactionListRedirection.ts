import { TransactionType } from '@kuvo/shared-bff-util-documents'
import { FeatureModuleLendingRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import type { LendingTransaction } from '../data/transactions'

const { BNPL_TRANSACTION_DETAILS, BNPN_TRANSACTION_DETAILS, PAYMENT_DETAILS } = FeatureModuleLendingRoutes

/** Opens the record behind a row. */
export function useTransactionListRedirection() {
  const navigation = useKuvoNavigation()
  return {
    transactionRedirectionHandler({ type, id }: Pick<LendingTransaction, 'type' | 'id'>) {
      switch (type) {
        case TransactionType.Bnpl:
          return navigation.navigate(BNPL_TRANSACTION_DETAILS, { transactionId: id })
        case TransactionType.Bnpn:
          return navigation.navigate(BNPN_TRANSACTION_DETAILS, { transactionId: id })
        case TransactionType.Payment:
          return navigation.navigate(PAYMENT_DETAILS, { paymentId: id })
      }
    },
  }
}
