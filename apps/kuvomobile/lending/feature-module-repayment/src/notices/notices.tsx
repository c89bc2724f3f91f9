import { ampli } from '@kuvo/data-access-analytics'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { DRUO_TRANSACTION_STATUS_VALUE, PaymentStatus } from '@kuvo/shared-state'
import { Notice } from './Notice'

interface NoticeScreenProps {
  onExit: () => void
}

/** For whoever has paid all that was due. */
export const RepaymentUpToDateInformativeScreen = ({ onExit }: NoticeScreenProps) => (
  <Notice name="up-to-date-information" dateVariant="BodyMdDefault" track={ampli.selectPayDebt} onCancel={onExit} />
)

export const UpToDateDRUOInformativeScreen = ({ onExit }: NoticeScreenProps) => (
  <Notice name="druo-up-to-date" dateVariant="BodyMdStrong" track={ampli.selectPayDebt} onCancel={onExit} />
)

export const PendingDRUOInformativeScreen = () => <Notice name="druo-pending" track={ampli.selectPayManually} />

export const ProcessingDRUOInformativeScreen = () => <Notice name="druo-processing" track={ampli.selectContinue} />

/** For whoever pays by automatic debit. */
export function RepaymentDRUOInformativeScreen({ onExit }: NoticeScreenProps) {
  const { paymentStatus, automaticPayment } = useAppSelector(({ lending }) => lending.financialStatus)
  if (automaticPayment.currentTransactionStatus === DRUO_TRANSACTION_STATUS_VALUE.PROCESSING) {
    return <ProcessingDRUOInformativeScreen />
  }
  if (paymentStatus === PaymentStatus.UP_TO_DATE) return <UpToDateDRUOInformativeScreen onExit={onExit} />
  const isPending = paymentStatus === PaymentStatus.PENDING || paymentStatus === PaymentStatus.DUE_DATE
  return isPending ? <PendingDRUOInformativeScreen /> : null
}
