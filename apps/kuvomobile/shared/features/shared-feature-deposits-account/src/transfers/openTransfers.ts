import { type GqlClient, isNotFound, type OpenIntention } from '@kuvo/data-access-graphql'
import { TransactionNodeStatus } from '@kuvo/shared-bff-util-documents'
import { getTransactionDetailV2 } from '../adapters'

/** The record of open payments knows transfers by this, also those between somebody's account and their pockets. */
export const TRANSFER = 'cash-out'

export interface TransferNote {
  amount: number
}

export type OpenTransfer = OpenIntention<TransferNote>

export const hasArrived = (status: TransactionNodeStatus) => status === TransactionNodeStatus.Succeed

/** How the server says that it stands. One that it doesn't know may never have left the phone, or may still arrive. */
export async function statusOf(gqlClient: GqlClient, accountId: string, { reference, key }: OpenTransfer) {
  const input = { accountId, transactionId: reference ?? key }
  try {
    return (await getTransactionDetailV2({ gqlClient, input })).status
  } catch (error) {
    if (isNotFound(error)) return undefined
    throw error
  }
}
