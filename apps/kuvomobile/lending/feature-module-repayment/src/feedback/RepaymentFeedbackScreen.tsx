import { useApolloClient } from '@kuvo/data-access-graphql'
import { useServerDecision } from '@kuvo/shared-hooks'
import { useKuvoRoute } from '@kuvo/util-navigation'
import { useState } from 'react'
import { DUPLICATE_PAYMENT, TransactionStatusValues } from '../constants'
import { getStatus, isFinal, type TransactionStatus, useTransaction } from '../data/transactions'
import { useNotePayment } from '../data/useNotePayment'
import { useTransactionStatusPolling } from '../data/useTransactionStatusPolling'
import { RepaymentTransactionLoader } from '../waiting/RepaymentTransactionLoader'
import { RepaymentStepWizard } from '../wizard/StepPage'
import { RepaymentSuccessFeedback } from './RepaymentSuccessFeedback'
import {
  RepaymentDuplicatePaymentFeedback,
  RepaymentErrorFeedback,
  RepaymentNotFoundFeedback,
  RepaymentPendingFeedback,
} from './views'

interface RepaymentFeedbackScreenProps {
  reference: string
  onExit: () => void
}

/** What the server said last: a transaction, null for none under this reference, nothing when nobody answered. */
type Answer = TransactionStatus | null | undefined

const ANSWERS = 10
const ANSWERS_WITHOUT_A_TRANSACTION = 3
const SILENT_AFTER_A_WAIT_MS = 5000

export function RepaymentFeedbackScreen({ reference, onExit }: RepaymentFeedbackScreenProps) {
  // Whoever comes from a wait has waited: the first answer says how it stands.
  const hasWaited = useKuvoRoute<{ shouldNotFireEvent?: boolean }>().params?.shouldNotFireEvent ?? false
  const [result, setResult] = useState<{ answer: Answer }>()
  const { end } = useTransaction()
  const notePayment = useNotePayment()

  function conclude(answer: Answer) {
    setResult({ answer })
    const hasArrived = answer?.status === TransactionStatusValues.APPROVED
    if (isFinal(answer?.status)) void end(reference, hasArrived ? answer.id : undefined)
    if (answer !== null && answer?.status !== TransactionStatusValues.ERROR) notePayment()
  }

  useTransactionStatusPolling({
    getTransactionStatusInput: { reference },
    retries: ANSWERS,
    silentMs: hasWaited ? SILENT_AFTER_A_WAIT_MS : undefined,
    shouldStop: (transaction, remaining) =>
      transaction ? hasWaited || isFinal(transaction.status) : ANSWERS - remaining >= ANSWERS_WITHOUT_A_TRANSACTION,
    onStop: conclude,
  })

  if (!result) return <RepaymentTransactionLoader />
  return (
    <RepaymentStepWizard>
      <Result answer={result.answer} onExit={onExit} />
      {result.answer !== null && !isFinal(result.answer?.status) && (
        <LateAnswer reference={reference} onAnswer={conclude} />
      )}
    </RepaymentStepWizard>
  )
}

function Result({ answer, onExit }: { answer: Answer; onExit: () => void }) {
  if (answer === null) return <RepaymentNotFoundFeedback onExit={onExit} />
  if (answer?.status === TransactionStatusValues.APPROVED) {
    return <RepaymentSuccessFeedback transaction={answer} onExit={onExit} />
  }
  if (answer?.status === TransactionStatusValues.ERROR) {
    const View = answer.statusReason === DUPLICATE_PAYMENT ? RepaymentDuplicatePaymentFeedback : RepaymentErrorFeedback
    return <View transaction={answer} onExit={onExit} />
  }
  return <RepaymentPendingFeedback transaction={answer} onExit={onExit} />
}

/** A payment that was pending may arrive while somebody still looks at the screen. */
function LateAnswer({ reference, onAnswer }: { reference: string; onAnswer: (answer: Answer) => void }) {
  const gqlClient = useApolloClient()
  useServerDecision({
    ask: () => getStatus(gqlClient, { reference }),
    isDecided: (answer) => isFinal(answer?.status),
    everyMs: 5000,
    forMs: 5 * 60_000,
    onEnd: (ending, answer) => {
      if (ending === 'decided') onAnswer(answer)
    },
  })
  return null
}
