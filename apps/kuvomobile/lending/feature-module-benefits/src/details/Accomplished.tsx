import { isSpent, phaseOf } from '../aggregation/phaseOf'
import { ChallengePage } from './ChallengePage'
import { descriptionOf } from './descriptionOf'
import { AccomplishedGranted, AccomplishedRedeemed } from './prizeDescriptions'
import type { VariantProps } from './variants'

/** A challenge that was reached, with its prize. `benefitCopy` as for its page. */
export function Accomplished({ challenge, handleClose, benefitCopy }: VariantProps & { benefitCopy?: string }) {
  if (!challenge) return null
  const Description = isSpent(phaseOf(challenge)) ? AccomplishedRedeemed : AccomplishedGranted
  return (
    <ChallengePage challenge={challenge} handleClose={handleClose} benefitCopy={benefitCopy}>
      {/* From here on the prize's own end counts. */}
      <Description {...descriptionOf(challenge)} expiresAt={challenge.benefitExpiresAt} />
    </ChallengePage>
  )
}
