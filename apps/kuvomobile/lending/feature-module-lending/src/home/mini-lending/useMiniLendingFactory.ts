import { useAppSelector } from '@kuvo/shared-feature-lending'
import { MiniCupo, useMiniCupoCard } from '../mini-cupo/MiniCupo'
import { obstacleOf } from '../mini-cupo/obstacleOf'
import { UseCases } from '../mini-cupo/UseCases'
import { MiniEligibility, useMiniEligibility } from './MiniEligibility'
import { MiniPreapproval, PreapprovalCards, useMiniPreapprovalFactory } from './MiniPreapproval'
import { MiniZuveriCredit, useMiniZuveriCredit } from './MiniZuveriCredit'

/** An approved amount stands on the home itself, and so does the way to another one. */
const toldByHome: unknown[] = [PreapprovalCards.Available, PreapprovalCards.Expired]

/**
 * The first two cards that have something to say. Each family is asked for its rule, nothing is drawn for it.
 * On a page that tells itself what can be spent, and why not, no card repeats it.
 */
export function useMiniLendingFactory(isAmountShown = false) {
  const cupoCard = useMiniCupoCard()
  const preapprovalCard = useMiniPreapprovalFactory().build()
  const obstacle = useAppSelector(({ lending }) => obstacleOf(lending))
  const isPremium = cupoCard === UseCases.PremiumUpfront || cupoCard === UseCases.PremiumGamified
  const hasMore = !isAmountShown || (isPremium && !obstacle)
  const families = [
    { Family: MiniCupo, card: hasMore ? cupoCard : undefined },
    {
      Family: MiniPreapproval,
      card: isAmountShown && toldByHome.includes(preapprovalCard) ? undefined : preapprovalCard,
    },
    { Family: MiniEligibility, card: useMiniEligibility() },
    { Family: MiniZuveriCredit, card: useMiniZuveriCredit() },
  ]
  return families
    .filter(({ card }) => card)
    .slice(0, 2)
    .map(({ Family }) => Family)
}
