import { useApolloClient } from '@kuvo/data-access-graphql'
import { useBackHandlerRemover, useServerDecision } from '@kuvo/shared-hooks'
import { EmbeddedPage } from '@kuvo/ui-components'
import { Installation } from '@kuvo/util-environment'
import { FeatureModuleLendingRoutes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { openURLExternally } from '@kuvo/utils'
import { useRef, useState } from 'react'
import { getStatus, isFinal, isPending } from '../data/transactions'
import { useTransactionStatusPolling } from '../data/useTransactionStatusPolling'
import { RepaymentStepWizard } from '../wizard/StepPage'
import { RepaymentStepWizardHeader } from '../wizard/StepWizard'
import { RepaymentTransactionLoader } from './RepaymentTransactionLoader'

const AT_THE_BANK_MS = 15 * 60_000

/** Opens the bank's page once it exists. However the person leaves it, the payment's result follows. */
export function RepaymentWaitingPSETransactionScreen() {
  const reference = useKuvoRoute<{ reference: string }>().params?.reference ?? ''
  const navigation = useKuvoNavigation()
  const [page, setPage] = useState<string>()
  const hasLeft = useRef(false)
  function showResult() {
    // A bank's page may arrive at its end twice.
    if (hasLeft.current) return
    hasLeft.current = true
    navigation.replace(FeatureModuleLendingRoutes.REPAY_FEEDBACK, { reference })
  }

  useBackHandlerRemover(() => {
    if (page) showResult()
    return true
  })
  useTransactionStatusPolling({
    getTransactionStatusInput: { reference },
    shouldStop: (transaction) => Boolean(transaction && (transaction.asyncPaymentURL || !isPending(transaction))),
    onStop: (transaction) => {
      if (transaction?.asyncPaymentURL && isPending(transaction)) setPage(transaction.asyncPaymentURL)
      else showResult()
    },
  })
  // Whoever is busy at the bank isn't idle: without a request now and then a secure session ends in mid-payment.
  const gqlClient = useApolloClient()
  useServerDecision({
    ask: () => getStatus(gqlClient, { reference }),
    isDecided: (transaction) => isFinal(transaction?.status),
    everyMs: 20_000,
    forMs: AT_THE_BANK_MS,
    enabled: page !== undefined,
  })

  if (!page) return <RepaymentTransactionLoader />
  return (
    <RepaymentStepWizard>
      <RepaymentStepWizardHeader onClose={showResult} />
      <EmbeddedPage
        uri={page}
        hosts="any"
        onArrive={(address) => {
          if (isReturn(address)) showResult()
        }}
        onLinkElsewhere={(address) => (isReturn(address) ? showResult() : openURLExternally(address))}
      />
    </RepaymentStepWizard>
  )
}

/** Whatever the bank adds to the address. */
const isReturn = (address: string) => address.split(/[?#]/)[0] === Installation.PSE_CALLBACK_URL
