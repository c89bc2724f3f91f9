/*
 * Takes the challenge from the route's params and shows its wheel; without params or without a
 * challenge, `LeadsToProfile` takes its place.
 */
import { useKuvoRoute } from '@kuvo/util-navigation'
import type { MappedChallenge } from '../aggregation/items'
import { LeadsToProfile } from '../details/LeadsToProfile'
import { SpinningWheelScreen } from './SpinningWheelScreen'

/** A link can't bring the challenge along. */
export function SpinningWheelDetailsScreen() {
  const { challenge } = useKuvoRoute<{ challenge?: MappedChallenge } | undefined>().params ?? {}
  return challenge ? <SpinningWheelScreen challenge={challenge} /> : <LeadsToProfile />
}
