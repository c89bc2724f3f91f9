import { DepositAccountStatus } from '@kuvo/shared-bff-util-documents'
import { useDepositsAccount } from '@kuvo/shared-state'

export type DepositsAction = 'cash-in' | 'cash-out' | 'withdraw'

const all: DepositsAction[] = ['cash-in', 'cash-out', 'withdraw']

/** What an account in this state can't do. Of the others the server decides. */
export const ActionsStatuses: Record<DepositAccountStatus, readonly DepositsAction[]> = {
  [DepositAccountStatus.Active]: [],
  [DepositAccountStatus.Blocked]: [],
  // Money that comes in wakes it.
  [DepositAccountStatus.Inactive]: ['cash-out', 'withdraw'],
  [DepositAccountStatus.Closed]: all,
  [DepositAccountStatus.Abandoned]: all,
  [DepositAccountStatus.Created]: all,
  [DepositAccountStatus.ClientDeath]: [],
  [DepositAccountStatus.Frozen]: ['cash-out', 'withdraw'],
  [DepositAccountStatus.Seized]: [],
}

/** What the current account can't do, for whoever offers it. */
export function useDepositsActions() {
  const { status } = useDepositsAccount().account
  return { blockedOperations: ActionsStatuses[status] ?? [] }
}
