import { DepositAccountTransferType as Method } from '@kuvo/shared-bff-util-documents'
import type { ComponentType } from 'react'
import { CashOutConfirmationPse } from '../approvals/CashOutConfirmationPse'
import { useCashOutForm } from '../flow/CashOutProvider'
import { CashOutConfirmationAch } from './CashOutConfirmationAch'
import { CashOutConfirmationBreB } from './CashOutConfirmationBreB'
import { CashOutConfirmationKuvo } from './CashOutConfirmationKuvo'

const Variants: Partial<Record<Method, ComponentType>> = {
  [Method.Internal]: CashOutConfirmationKuvo,
  [Method.Ach]: CashOutConfirmationAch,
  [Method.BreB]: CashOutConfirmationBreB,
  [Method.Pse]: CashOutConfirmationPse,
}

/** The last screen before money leaves the account. */
export function CashOutConfirmation() {
  const method = useCashOutForm().getValues('method')
  const Variant = (method && Variants[method]) ?? CashOutConfirmationKuvo
  return <Variant />
}
