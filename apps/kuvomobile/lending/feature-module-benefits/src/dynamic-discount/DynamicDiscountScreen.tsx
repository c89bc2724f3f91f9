/*
 * Opens the page of a lucky purchase with the challenge from the route's parameters, or leads to
 * the profile when the route brought none.
 */
import { useKuvoRoute } from '@kuvo/util-navigation'
import type { MappedChallenge } from '../aggregation/items'
import { LeadsToProfile } from '../details/LeadsToProfile'
import { DynamicDiscount } from './DynamicDiscount'

export function DynamicDiscountScreen() {
  const { challenge, type } = useKuvoRoute<{ challenge?: MappedChallenge; type?: string } | undefined>().params ?? {}
  return challenge ? <DynamicDiscount challenge={challenge} type={type} /> : <LeadsToProfile />
}
