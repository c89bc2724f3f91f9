/*
 * Picks the card for the client's credit line and renders it with figures from the same store
 * slice. The hook returns the component, not an element, so a caller can tell whether there is a
 * card before giving it room.
 */
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { useMiniCupo } from './useMiniCupo'

/** The card that fits the client's credit line now. */
export function useMiniCupoCard() {
  const { kuvoCupo, premiumSegments, isMultiProductCandidate } = useAppSelector(({ lending }) => lending)
  // The spread lifts `state` and `isPurchaseAffordable` to the top level, where `build` reads
  // them.
  return useMiniCupo().build({ ...kuvoCupo, premiumSegments, isMultiProductCandidate })
}

export function MiniCupo() {
  const { kuvoCupo, communications, premiumSegments, pricingSegment } = useAppSelector(({ lending }) => lending)
  const Card = useMiniCupoCard()
  if (!Card) return null
  return (
    <Card
      remainingBalance={kuvoCupo.remainingBalance}
      usedKuvoCupo={kuvoCupo.usedKuvoCupo}
      cupoCommunication={communications.cupoCommunication}
      premiumSegments={premiumSegments}
      pricingSegment={pricingSegment}
    />
  )
}
