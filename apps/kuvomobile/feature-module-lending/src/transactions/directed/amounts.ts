import { MINIMUM_AMOUNT_COP } from '../../repayment/constants'
import type { BnplTransaction } from '../data/transactions'

type Debt = Pick<BnplTransaction, 'totalDebtToDateValue'>

/** Whole pesos, and enough of them to leave nothing of the debt; 0 when the debt is unknown. */
export const roundedMaxAmountOf = ({ totalDebtToDateValue }: Debt) => Math.ceil(totalDebtToDateValue ?? 0)

export const isTooLittleToPay = ({ totalDebtToDateValue }: Debt) =>
  typeof totalDebtToDateValue === 'number' && roundedMaxAmountOf({ totalDebtToDateValue }) < MINIMUM_AMOUNT_COP
