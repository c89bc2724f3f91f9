import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { useRef } from 'react'
import type { MappedChallenge } from '../aggregation/items'
import type { AccomplishBenefit } from '../data/documents'
import { useGrantChallengeBenefit } from './useGrantChallengeBenefit'

/** Has a prize granted and remembers it, so that it shows at once also while the server's list lags behind. */
export function useTakePrize(
  { id, benefits }: Pick<MappedChallenge, 'id' | 'benefits'>,
  remember: (challengeId: string, type: string) => Promise<unknown>,
) {
  const { grantChallengeBenefit, readChallenge } = useGrantChallengeBenefit(id)
  const isBusy = useRef(false)

  /** Gives the prize that the client has now; nothing while an earlier press is still on its way. */
  return async function takePrize(wanted: AccomplishBenefit) {
    if (isBusy.current) return
    isBusy.current = true
    try {
      const { benefitId } = await grantChallengeBenefit(wanted.benefit.id)
      const isGranted = ({ benefit }: AccomplishBenefit) => benefit.id === benefitId
      const prize = benefits.find(isGranted) ?? wanted
      // From here on the prize is theirs, whatever becomes of the mark and of the list.
      await remember(id, prize.benefit.type.toLowerCase()).catch((error) => AppSessionMonitor.captureException(error))
      const challenge = await readChallenge().catch(() => undefined)
      return challenge?.challengeAccomplishBenefits.find(isGranted) ?? prize
    } catch (error) {
      AppSessionMonitor.captureException(error)
      throw error
    } finally {
      isBusy.current = false
    }
  }
}
