import { Hooks } from '../hooks/Hooks'
import { useWords } from '../useWords'
import { AmountPage, useDeclaredAmount } from './AmountPage'

const useIncomes = () => useDeclaredAmount(Hooks.useGetIncomes(), Hooks.useUpdateIncomes(), useWords('incomes').done)
const useOutcomes = () =>
  useDeclaredAmount(Hooks.useGetOutcomes(), Hooks.useUpdateOutcomes(), useWords('outcomes').done)

export const Incomes = () => <AmountPage name="incomes" declared={useIncomes()} />
export const Outcomes = () => <AmountPage name="outcomes" declared={useOutcomes()} />
