import { MiniCupo, useMiniCupoCard } from '../mini-cupo/MiniCupo'
import { UseCases } from '../mini-cupo/UseCases'
import { MiniEligibility, useMiniEligibility } from './MiniEligibility'
import { MiniPreapproval, useMiniPreapprovalFactory } from './MiniPreapproval'
import { MiniZuveriCredit, useMiniZuveriCredit } from './MiniZuveriCredit'

/** The first two cards that have something to say. Each family is asked for its rule, nothing is drawn for it. */
export function useMiniLendingFactory(isAmountShown = false) {
  const cupoCard = useMiniCupoCard()
  const isRepeated = isAmountShown && (cupoCard === UseCases.Available || cupoCard === UseCases.AvailableV2)
  const families = [
    { Family: MiniCupo, card: isRepeated ? undefined : cupoCard },
    { Family: MiniPreapproval, card: useMiniPreapprovalFactory().build() },
    { Family: MiniEligibility, card: useMiniEligibility() },
    { Family: MiniZuveriCredit, card: useMiniZuveriCredit() },
  ]
  return families
    .filter(({ card }) => card)
    .slice(0, 2)
    .map(({ Family }) => Family)
}
