/*
 * Puts together what a client sees of the benefits programme. Three queries bring the server's
 * data, and useChallengeStatusOverrides adds what this phone has noted; the challenges are mapped
 * with those notes, split into variants and sorted along with the benefits. Whether the programme
 * is on decides if the queries run and if their outcome is returned. Loading, failure and retry
 * are summed up over the three queries, so a screen deals with one state.
 */
import { getToggle, LENDING_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useTrackRerenders } from '@kuvo/data-access-performance'
import { lendingCacheKeys } from '@kuvo/shared-query-cache-keys'
import { type MainState, UserRole, useAuth } from '@kuvo/shared-state'
import { useSelector } from 'react-redux'
import type { BenefitStatistics, Zelvo } from '../data/documents'
import { useFetchBenefits, useFetchChallenges, useFetchZelvo } from '../data/useFetchBenefits'
import { type MappedChallenge, NOTHING, type StandaloneBenefit } from './items'
import {
  useBenefitsCategorization,
  useMappedBenefits,
  useMappedChallenges,
  useSplitLuckyTransactionVariants,
} from './lists'
import { mapChallengeToBenefitData, mapStandaloneBenefit } from './mapping'
import { useChallengeStatusOverrides } from './useChallengeStatusOverrides'
import { useDeepMemo } from './useDeepMemo'

export interface Benefits {
  /** False for whoever the programme isn't for. */
  isOn: boolean
  /**
   * Null where the programme is off, undefined as long as its query has no data.
   */
  zelvo?: Zelvo | null
  challenges: MappedChallenge[]
  benefits: StandaloneBenefit[]
  redeemedItems: MappedChallenge[]
  /** Reads the phone's marks again; fresh answers of the server come from the query cache. */
  refreshBenefits: () => Promise<void>
  statistics?: BenefitStatistics
  /**
   * Also true until the phone's marks have been read, since a challenge's status may depend on
   * them.
   */
  isLoading: boolean
  /** Something couldn't be loaded and nothing of it is known: an empty list isn't "no benefits" then. */
  hasFailed: boolean
  /**
   * Asks again for what failed to load and leaves the answers that did arrive alone.
   */
  retry: () => void
}

/**
 * One constant object, so whoever the programme isn't for gets the same reference on each render.
 * Its functions do nothing, which lets callers use them without looking at isOn.
 */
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
  // The hooks are called even when the programme is off, because React needs the same hooks on
  // each render; isEnabled is what holds the requests back.
  const queries = {
    benefits: useFetchBenefits({ queryKey: lendingCacheKeys.benefits.all(), isEnabled: isOn }),
    challenges: useFetchChallenges({ queryKey: lendingCacheKeys.challenges.all(), isEnabled: isOn }),
    zelvo: useFetchZelvo({ queryKey: lendingCacheKeys.zelvo.all(), isEnabled: isOn }),
  }
  // NOTHING is a shared constant. An empty array written here would be a new one on each render
  // and make the steps that depend on it see a change.
  const challengesData = useDeepMemo(queries.challenges.data?.challenges ?? NOTHING)
  const statistics = useDeepMemo(queries.challenges.data?.statistics)
  const benefitsData = useDeepMemo(queries.benefits.data ?? NOTHING)

  const overrides = useChallengeStatusOverrides()
  const { applyChallengeOverrides, isLoaded, refreshSpinStatus, refreshChosenBenefit } = overrides
  // The mapping receives isLoaded as well as the overrides, so it can tell "no marks" from "marks
  // not read yet".
  const mapped = useMappedChallenges({ challengesData, isLoaded, applyChallengeOverrides, mapChallengeToBenefitData })
  const { activeChallenges, redeemedChallenges, activeBenefits } = useBenefitsCategorization(
    useSplitLuckyTransactionVariants(mapped),
    useMappedBenefits({ benefitsData, mapStandaloneBenefit }),
  )
  // Has to stay below the last hook: isOn can change between renders, for instance when the role
  // does, and an earlier return would change the number of hooks.
  if (!isOn) return off

  const all = Object.values(queries)
  return {
    isOn,
    zelvo: queries.zelvo.data,
    challenges: activeChallenges,
    benefits: activeBenefits,
    redeemedItems: redeemedChallenges,
    // Reads the two kinds of marks one after the other, and resolves when the second is done. The
    // server's queries aren't touched.
    async refreshBenefits() {
      await refreshSpinStatus()
      await refreshChosenBenefit()
    },
    statistics,
    isLoading: !isLoaded || all.some((query) => query.isLoading),
    hasFailed: all.some((query) => query.isLoadingError),
    // If the benefits failed and the challenges arrived, hasFailed is true and the benefits alone
    // are fetched again. A query that still holds earlier data doesn't count as a loading error,
    // so its failed refresh neither raises hasFailed nor is repeated here.
    retry() {
      for (const query of all) if (query.isLoadingError) void query.refetch()
    },
  }
}

/**
 * Both conditions must hold: the toggle is on for the app version kept in the store, and the
 * person has the client role. The directive below keeps the React Compiler from caching the
 * toggle's value, which can change without any of the inputs changing.
 */
function useIsProgrammeOn() {
  // Memoised, the flag would be read once.
  'use no memo'
  const { role } = useAuth()
  const appVersionUser = useSelector(({ main }: { main: MainState }) => main.appVersion.appVersionUser)
  const isReleased = getToggle(LENDING_FEATURE_TOGGLES.IS_STICKY_FINGERS_ENABLED, false, { appVersionUser })
  return isReleased && role === UserRole.CLIENT_USER
}
