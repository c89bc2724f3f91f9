import type { MappedChallenge } from '../aggregation/items'
import { usePrizeText } from '../granting/usePrizeText'
import { toKebabCase } from '../texts/toKebabCase'
import { DescriptionBlock, type Row } from './DescriptionBlock'
import { descriptionOf } from './descriptionOf'
import { phaseOf } from './useHeadline'

const loss: Row = ['alert', 'details-description-1']
const way: Row[] = [
  ['shopping-cart', 'details-description-2'],
  ['currency-exchange', 'details-description-3'],
]
const end: Row = ['event-upcoming', 'details-description-4']

/** What became of a benefit that somebody lost once, and how it comes back. */
export function LostBenefit({ challenge }: { challenge: MappedChallenge }) {
  const nameOf = usePrizeText()
  // Of several to choose from, nobody knows yet which one it will be.
  const lost = challenge.benefits.length === 1 ? challenge.benefits[0] : undefined
  return (
    <DescriptionBlock
      {...descriptionOf(challenge)}
      type={toKebabCase(lost?.benefit.type).toLowerCase()}
      benefit={lost && nameOf(lost)}
      family="recovery"
      rows={phaseOf(challenge) === 'ended' ? [loss, end] : [loss, ...way, end]}
    />
  )
}
