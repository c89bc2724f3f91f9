import { getToggle, LENDING_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useTrackRerenders } from '@kuvo/data-access-performance'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { lendingCacheKeys } from '@kuvo/shared-query-cache-keys'
import { CupoState, type MainState, UserRole, useAuth } from '@kuvo/shared-state'
import { useSelector } from 'react-redux'
import type { BenefitStatistics, Zelvo } from '../data/documents'
import { useFetchBenefits, useFetchChallenges, useFetchZelvo } from '../data/useFetchBenefits'
import { ZelvoBenefitStatus } from '../zelvo/ZelvoBenefitStatus'
import { type MappedChallenge, NOTHING, type StandaloneBenefit } from './items'
import {
  useBenefitsCategorization,
  useMappedBenefits,
  useMappedChallenges,
  useSplitLuckyTransactionVariants,
} from './lists'
import { mapChallengeToBenefitData, mapStandaloneBenefit } from './mapping'
import { pauseWithLine } from './overrides'
import { useChallengeStatusOverrides } from './useChallengeStatusOverrides'
import { useDeepMemo } from './useDeepMemo'

export interface Benefits {
  /** False for whoever the programme isn't for. */
  isOn: boolean
  zelvo?: Zelvo | null
  challenges: MappedChallenge[]
  benefits: StandaloneBenefit[]
  redeemedItems: MappedChallenge[]
  /** Reads the phone's marks again; fresh answers of the server come from the query cache. */
  refreshBenefits: () => Promise<void>
  statistics?: BenefitStatistics
  isLoading: boolean
  /** Something couldn't be loaded and nothing of it is known: an empty list isn't "no benefits" then. */
  hasFailed: boolean
  retry: () => void
}

const off: Benefits = {
  isOn: false,
  zelvo: null,
  challenges: NOTHING,
  benefits: NOTHING,
  redeemedItems: NOTHING,
  refreshBenefits: async () => {},
  isLoading: false,
  hasFailed: false,
  retry() {},
}

/** A client's challenges and benefits, sorted for the home's carousel and the benefits profile. */
export function useBenefitsV2(): Benefits {
  useTrackRerenders({ componentName: 'useBenefitsV2', componentType: 'Component', screenName: 'Benefits' })
  const isOn = useIsProgrammeOn()
  const queries = {
    benefits: useFetchBenefits({ queryKey: lendingCacheKeys.benefits.all(), isEnabled: isOn }),
    challenges: useFetchChallenges({ queryKey: lendingCacheKeys.challenges.all(), isEnabled: isOn }),
    zelvo: useFetchZelvo({ queryKey: lendingCacheKeys.zelvo.all(), isEnabled: isOn }),
  }
  const challengesData = useDeepMemo(queries.challenges.data?.challenges ?? NOTHING)
  const statistics = useDeepMemo(queries.challenges.data?.statistics)
  const benefitsData = useDeepMemo(queries.benefits.data ?? NOTHING)

  const overrides = useChallengeStatusOverrides()
  const { applyChallengeOverrides, isLoaded, refreshSpinStatus, refreshChosenBenefit } = overrides
  const { line, isUsable } = useLine()
  const mapped = useMappedChallenges({
    challengesData,
    isLoaded,
    applyChallengeOverrides: (item) => {
      const known = applyChallengeOverrides(item)
      return isUsable ? known : pauseWithLine(known, line === CupoState.CANCELED)
    },
    mapChallengeToBenefitData,
  })
  const { activeChallenges, redeemedChallenges, activeBenefits } = useBenefitsCategorization(
    useSplitLuckyTransactionVariants(mapped),
    // They come with the line, and are used with it.
    useMappedBenefits({ benefitsData: isUsable ? benefitsData : NOTHING, mapStandaloneBenefit }),
  )
  if (!isOn) return off

  const zelvo = queries.zelvo.data
  const all = Object.values(queries)
  return {
    isOn,
    zelvo: isUsable || zelvo?.benefitStatus !== ZelvoBenefitStatus.ELIGIBLE ? zelvo : null,
    challenges: activeChallenges,
    benefits: activeBenefits,
    redeemedItems: redeemedChallenges,
    async refreshBenefits() {
      await refreshSpinStatus()
      await refreshChosenBenefit()
    },
    statistics,
    isLoading: !isLoaded || all.some((query) => query.isLoading),
    hasFailed: all.some((query) => query.isLoadingError),
    retry() {
      for (const query of all) if (query.isLoadingError) void query.refetch()
    },
  }
}

/** Who has no credit line yet may still get one. */
export function useLine() {
  const line = useAppSelector(({ lending }) => lending.kuvoCupo.state.value)
  return { line, isUsable: !line || line === CupoState.AVAILABLE || line === CupoState.NOT_ASSIGNED }
}

function useIsProgrammeOn() {
  // Memoised, the flag would be read once.
  'use no memo'
  const { role } = useAuth()
  const appVersionUser = useSelector(({ main }: { main: MainState }) => main.appVersion.appVersionUser)
  const isReleased = getToggle(LENDING_FEATURE_TOGGLES.IS_STICKY_FINGERS_ENABLED, false, { appVersionUser })
  return isReleased && role === UserRole.CLIENT_USER
}
