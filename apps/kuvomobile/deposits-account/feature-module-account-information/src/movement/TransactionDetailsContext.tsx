import { TransactionNodeStatus } from '@kuvo/shared-bff-util-documents'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { FeatureModuleDepositsAccountRoutes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { createContext, type ReactNode, use } from 'react'
import { useTranslation } from 'react-i18next'
import { type MovementIds, useMovement } from './useMovement'

function useTransactionDetails(ids: MovementIds) {
  const { t } = useTranslation('feature-module-account-information', { keyPrefix: 'transactions.details.report' })
  const { transaction, statusVisualMetadata, isLoading, isFailed, isUnknown, askAgain } = useMovement(ids)
  const navigation = useKuvoNavigation()
  const { params } = useKuvoRoute<object | undefined>()
  const { handleWhatsappContactCF } = useContactSupport()
  const summary = transaction?.summary
  return {
    statuses: { isLoading, isFailed, isUnknown },
    data: {
      transaction,
      // The receipt of money that is still on its way would pass for a proof that it arrived.
      showReceiptButton: summary?.status === TransactionNodeStatus.Succeed,
    },
    statusVisualMetadata,
    actions: {
      onOpenReceipt: () => navigation.navigate(FeatureModuleDepositsAccountRoutes.TRANSACTION_RECEIPT, params),
      onGoBack: () => navigation.goBack(),
      onReport: () =>
        summary &&
        handleWhatsappContactCF({
          text: t('message', {
            title: summary.title,
            amount: summary.amount.formatted.full,
            date: summary.date.date,
            number: summary.shortTransactionId,
          }),
        }),
      onAskAgain: askAgain,
    },
  }
}

const TransactionDetailsContext = createContext<ReturnType<typeof useTransactionDetails> | undefined>(undefined)

export const TransactionDetailsProvider = ({ children, ...ids }: MovementIds & { children: ReactNode }) => (
  <TransactionDetailsContext value={useTransactionDetails(ids)}>{children}</TransactionDetailsContext>
)

export function useTransactionDetailsContext() {
  const context = use(TransactionDetailsContext)
  if (!context) throw new Error('useTransactionDetailsContext must be used within a TransactionDetailsProvider')
  return context
}
