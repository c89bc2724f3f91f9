import { useAccount } from '@kuvo/shared-feature-deposits-account'
import { useDepositsAccount } from '@kuvo/shared-state'

/** The account, also where a link leads here before anybody has read it. */
export const useSavingsAccount = () => useAccount({ accountId: useDepositsAccount().accountId })
