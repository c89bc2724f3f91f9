import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import type { AuthState } from '@kuvo/shared-state'
import { withTimeout } from '@kuvo/utils'
import { useRef } from 'react'
import { useStore } from 'react-redux'
import type { MappedChallenge } from '../aggregation/items'
import { mapChallengeToBenefitData } from '../aggregation/mapping'
import type { IsTheirs } from '../aggregation/marks'
import { isSpent, phaseOf } from '../aggregation/phaseOf'
import type { AccomplishBenefit } from '../data/documents'
import { isGrantingUserActionRequired } from '../vocabulary/benefitPredicates'
import { isRefusedAs, useGrantChallengeBenefit } from './useGrantChallengeBenefit'

/** The prize that the client has now, or the challenge as it stands where there is none to be had any more. */
export type Taken = { prize: AccomplishBenefit } | { changed: MappedChallenge }

/** Nobody waits longer for a prize that is theirs already, only to read until when. */
const DETAILS_LIMIT_MS = 3000

/** Has a prize granted and remembers it, so that it shows at once also while the server's list lags behind. */
export function useTakePrize(
  { id, benefits }: Pick<MappedChallenge, 'id' | 'benefits'>,
  remember: (challengeId: string, type: string, isTheirs: IsTheirs) => Promise<unknown>,
) {
  const { grantChallengeBenefit, readChallenge } = useGrantChallengeBenefit(id)
  const store = useStore<{ auth: AuthState }>()
  const isBusy = useRef(false)

  async function take(wanted: AccomplishBenefit): Promise<Taken | undefined> {
    const owner = store.getState().auth.id
    const isTheirs = () => store.getState().auth.id === owner
    const offered = benefits.map(({ benefit }) => benefit.id)
    const { benefitId } = await grantChallengeBenefit(wanted.benefit.id, offered)
    if (!isTheirs()) return
    const isGranted = ({ benefit }: AccomplishBenefit) => benefit.id === benefitId
    const prize = benefits.find(isGranted) ?? wanted
    // From here on the prize is theirs, whatever becomes of the mark and of the list.
    await remember(id, prize.benefit.type.toLowerCase(), isTheirs).catch((error) =>
      AppSessionMonitor.captureException(error),
    )
    const now = await withTimeout(readNow(), DETAILS_LIMIT_MS).catch(() => undefined)
    // Taken on another phone, it may have been used there too.
    if (now && isSpent(phaseOf(now))) return { changed: now }
    return { prize: now?.benefits.find(isGranted) ?? prize }
  }

  async function readNow() {
    const challenge = await readChallenge()
    return challenge && mapChallengeToBenefitData(challenge)[0]
  }

  /** A challenge may have ended while its page was open. */
  async function findChange() {
    const now = await readNow().catch(() => undefined)
    return now && !isGrantingUserActionRequired(now.status) ? now : undefined
  }

  /** Gives nothing while an earlier press is still on its way, nor to whoever has logged out meanwhile. */
  return async function takePrize(wanted: AccomplishBenefit) {
    if (isBusy.current) return
    isBusy.current = true
    try {
      return await take(wanted)
    } catch (error) {
      AppSessionMonitor.captureException(error)
      const changed = isRefusedAs('NOT_GRANTABLE', error) && (await findChange())
      if (changed) return { changed }
      throw error
    } finally {
      isBusy.current = false
    }
  }
}
