import { daysUntil } from '../../core/dates.ts'
import type { Context, Person } from '../../core/domain.ts'
import { type Movement, type MovementStatus, type MovementType, statusOf } from '../deposits/movements.ts'
import { limitsOf } from './state.ts'

const transfers: MovementType[] = [
  'BRE_B_PAYMENT_OUT',
  'EXTERNAL_TRANSFER_OUT',
  'INTERNAL_TRANSFER_OUT',
  'PSE_PAYMENT_OUT',
]
const byCard: MovementType[] = ['DEBIT_CARD_CASH_OUT', 'WITHDRAW_ATM']

/** Why this may not leave as well: a person's limits count what has left today, and in the last thirty days. */
export function overLimit(
  owner: Pick<Context, 'stateOf'> & { person: Person },
  movements: Movement[],
  { type, amount }: Pick<Movement, 'type' | 'amount'>,
): MovementStatus | undefined {
  const kind = [transfers, byCard].find((types) => types.includes(type))
  if (!kind) return undefined
  const leftWithin = (days: number) =>
    movements
      .filter((each) => kind.includes(each.type) && daysUntil(each.createdAt) > -days)
      .filter((each) => ['SUCCEED', 'PENDING'].includes(statusOf(each)))
      .reduce((sum, each) => sum + each.amount, 0)
  const limits = limitsOf(owner)
  const [daily, global, ofKind] =
    kind === transfers
      ? ([limits.transferDailyLimit, limits.transferGlobalLimit, 'TRANSFER'] as const)
      : ([limits.debitCardDailyLimit, limits.debitCardGlobalLimit, 'DEBIT_CARD'] as const)
  if (leftWithin(30) + amount > global) return `REJECTED_BY_MAX_${ofKind}_TRANSACTION_AMOUNT_EXCEED`
  if (leftWithin(1) + amount > daily) return `REJECTED_BY_MAX_${ofKind}_TRANSACTION_AMOUNT_DAILY_ACCUMULATED_EXCEED`
  return undefined
}
