import { MINIMUM_AMOUNT_COP } from '../../repayment/constants'
import type { BnplTransaction } from '../data/transactions'

type Debt = Pick<BnplTransaction, 'totalDebtToDateValue'>

/** Data may come with a part missing. Without the debt there is no upper limit, and nothing can be paid. */
export const hasKnownDebt = ({ totalDebtToDateValue }: Debt) => Number.isFinite(totalDebtToDateValue)

/** Whole pesos, and enough of them to leave nothing of the debt. */
export const roundedMaxAmountOf = ({ totalDebtToDateValue }: Debt) => Math.ceil(totalDebtToDateValue)

export const isTooLittleToPay = (debt: Debt) => hasKnownDebt(debt) && roundedMaxAmountOf(debt) < MINIMUM_AMOUNT_COP
