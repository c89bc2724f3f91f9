import { TransactionNodeStatus } from '@kuvo/shared-bff-util-documents'

const endings: string[] = Object.values(TransactionNodeStatus).filter(
  (status) => status !== TransactionNodeStatus.Pending,
)

/** A status that this app doesn't know yet is no end: the money may be on its way. */
export const isOver = (status?: string | null) => endings.includes(status ?? '')
