import { useAccount } from '@kuvo/shared-feature-deposits-account'
import { useWatch } from 'react-hook-form'
import { useCashOutContext, useCashOutForm } from '../flow/CashOutProvider'

/** The account or pocket that pays, with what is in it. */
export function useOrigin() {
  const { account: savings } = useCashOutContext()
  const accountId = useWatch({ control: useCashOutForm().control, name: 'originAccount.id' })
  const { data } = useAccount({ accountId })
  return { accountId, account: data ?? (accountId === savings.accountId ? savings : undefined) }
}
