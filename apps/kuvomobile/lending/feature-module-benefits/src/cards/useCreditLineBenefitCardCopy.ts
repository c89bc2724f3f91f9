import { useDirectTransactionFactory } from '../aggregation/factories'
import { useCard } from './BenefitContext'
import { useCardTexts } from './useCardTexts'

/** A card about the credit line has words for each of its kinds: raised or kept, with more instalments or without. */
export function useCreditLineBenefitCardCopy(state: 'eligible' | 'accomplished') {
  const challenge = useCard()
  const copy = useDirectTransactionFactory(challenge).getBenefitCopy()
  return { challenge, translator: useCardTexts(challenge, `direct.${copy}.cards.${state}`) }
}
