/*
 * Opens the detail of the `zelvo` that the route carries, or else `LeadsToProfile`.
 */
import { useKuvoRoute } from '@kuvo/util-navigation'
import { useBackNavigation } from '../../useBackNavigation'
import type { Zelvo } from '../data/documents'
import { LeadsToProfile } from '../details/LeadsToProfile'
import { ZelvoDetail } from './ZelvoDetail'

export function ZelvoDetailsScreen() {
  // Without parameters the empty object keeps the destructuring from throwing.
  const { zelvo } = useKuvoRoute<{ zelvo?: Zelvo } | undefined>().params ?? {}
  const { handleBack } = useBackNavigation()
  if (!zelvo) return <LeadsToProfile />
  return <ZelvoDetail zelvo={zelvo} statistics={zelvo.statistics} handleClose={handleBack} />
}
