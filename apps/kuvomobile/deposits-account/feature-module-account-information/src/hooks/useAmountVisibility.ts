import { DEPOSITS_ACTIONS, useDepositsAccount } from '@kuvo/shared-state'
import { IconName } from '@kuvo/ui-kit'
import { useDispatch } from 'react-redux'

/** Each digit behind a mask; signs, points and spaces keep their places. */
export const maskCurrencyDigits = <Amount extends object>(amount: Amount, mask = '*') =>
  Object.fromEntries(
    Object.entries(amount).map(([name, value]) => [
      name,
      typeof value === 'string' ? value.replace(/\d/g, () => mask) : value,
    ]),
  ) as Amount

/** An amount as it may be shown now. All of them hide and come back together. */
export function useAmountVisibility<Amount extends object>(
  formatted?: Amount | null,
  { maskingCharacter = '*' }: { maskingCharacter?: string } = {},
) {
  const isMasked = !useDepositsAccount().amountVisible
  const dispatch = useDispatch()
  return {
    formattedCurrency: isMasked && formatted ? maskCurrencyDigits(formatted, maskingCharacter) : formatted,
    isMasked,
    maskedIcon: isMasked ? IconName.EyeClosed : IconName.Eye,
    toggleMasking: () => void dispatch(DEPOSITS_ACTIONS.setAmountVisible()),
    setMasking: (masked: boolean) => void dispatch(DEPOSITS_ACTIONS.setAmountVisible(!masked)),
  }
}
