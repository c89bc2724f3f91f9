import { DepositAccountStatus } from '@kuvo/shared-bff-util-documents'
import { useAccount } from '@kuvo/shared-feature-deposits-account'
import { useDepositsAccount } from '@kuvo/shared-state'

/** As the server said last, whoever asked. */
export function useIsFrozen() {
  const { account, accountId } = useDepositsAccount()
  const { data } = useAccount({ accountId })
  return (data ?? account).status === DepositAccountStatus.Frozen
}
