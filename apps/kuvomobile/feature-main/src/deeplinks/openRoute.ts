import { currentSession } from '@kuvo/data-access-graphql'
import { savingsOverPurchase } from '@kuvo/shared-feature-deposits-account'
import {
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureJourneyAuthenticatedSasRoutes,
  FeatureJourneyGuestRoutes,
  toTarget,
} from '@kuvo/util-navigation'
import type { NavigationContainerRef, NavigationState, ParamListBase } from '@react-navigation/native'
import { findRoute, type Route } from './route'

const { DEPOSITS } = FeatureJourneyAuthenticatedCfRoutes

const PATIENCE_MS = 30_000
/** Once the journey is there, hardly anything comes up by itself: what opens later would surprise whoever has gone on. */
const PATIENCE_INSIDE_MS = 3000
const LOOK_AGAIN_MS = 100

/**
 * Opens a route wherever the current journey holds it. A journey that still loads, or introduces itself, is waited for,
 * however slow the connection or the reader.
 */
export function openRoute(container: NavigationContainerRef<ParamListBase>, route: Route) {
  return new Promise<void>((resolve, reject) => {
    if (open()) return resolve()
    let patience = PATIENCE_MS
    const session = currentSession()
    const look = () => {
      // Whoever has come since asked for nothing.
      if (session === currentSession() && !open()) return
      finish()
      resolve()
    }
    const stop = container.addListener('state', look)
    // A journey's own navigator comes up without telling.
    const watch = setInterval(() => {
      const state = rootState()
      if (isThere(state)) patience = Math.min(patience, PATIENCE_INSIDE_MS)
      if (!state || !isComingUp(state)) patience -= LOOK_AGAIN_MS
      if (patience > 0) return look()
      finish()
      reject(new Error(`No open navigator holds ${route.names.join(' › ')}`))
    }, LOOK_AGAIN_MS)

    function finish() {
      stop()
      clearInterval(watch)
    }
  })

  function rootState() {
    return container.isReady() ? container.getRootState() : undefined
  }

  function open() {
    const state = rootState()
    const found = state && !isComingUp(state) && findRoute(route, state)
    if (!found) return false
    const link = JSON.stringify(route)
    const navigate = { type: 'NAVIGATE', payload: toTarget(found.names, found.params, link) }
    const inSavings = found.names.slice(found.names.indexOf(DEPOSITS))
    const stack = found.names.includes(DEPOSITS) && journeyIn(state)?.state
    const overPurchase =
      stack && savingsOverPurchase(stack as NavigationState, toTarget(inSavings, found.params, link).params)
    container.dispatch(overPurchase || navigate)
    return true
  }
}

const journeys: string[] = [
  FeatureJourneyAuthenticatedSasRoutes.JOURNEY,
  FeatureJourneyAuthenticatedCfRoutes.JOURNEY,
  FeatureJourneyGuestRoutes.JOURNEY,
]
// Savers have theirs under the credit customers' name.
const introductions: string[] = [FeatureJourneyAuthenticatedSasRoutes.ONBOARDING, FeatureJourneyGuestRoutes.ONBOARDING]

const journeyIn = (state: NavigationState | undefined) => state?.routes.find(({ name }) => journeys.includes(name))

const isIntroducing = (state: NavigationState | undefined) =>
  journeyIn(state)?.state?.routes.some(({ name }) => introductions.includes(name)) ?? false

/** With its tabs, from which all else is opened. */
const isThere = (state: NavigationState | undefined) =>
  journeyIn(state)?.state?.routes.some((route) => route.state) ?? false

/** What stands beside a journey would open over its introduction. */
function isComingUp(state: NavigationState) {
  const journey = journeyIn(state)
  return Boolean(journey && !journey.state) || isIntroducing(state)
}
