import { useWatch } from 'react-hook-form'
import { useCashInContext } from '../../flow/CashInContext'
import { CashInMethod } from '../../flow/constants'
import { CashInAmountBreB } from './CashInAmountBreB'
import { CashInAmountPse } from './CashInAmountPse'

const Variants = { CashInAmountBreB, CashInAmountPse }

/** How much comes in, by the way that was chosen. */
export function CashInAmount() {
  const method = useWatch({ control: useCashInContext().form.control, name: 'method' })
  return method === CashInMethod.BRE_B ? <Variants.CashInAmountBreB /> : <Variants.CashInAmountPse />
}
