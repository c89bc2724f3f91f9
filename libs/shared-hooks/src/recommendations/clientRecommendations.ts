import { LogManager } from '@kuvo/data-access-logger'
import { safeParse } from 'valibot'
import { type ClientRecommendation, clientRecommendationSchema } from './clientRecommendationSchema'

/** What stands in the configuration for one screen; it may hold more. */
export type ScreenRecommendations = { screenName: string; recommendations: ClientRecommendation[] }

const positionOf = ({ collectionPosition }: ClientRecommendation) => collectionPosition ?? 0

/** A screen's carousels in their order; those without a position aren't meant to be shown. */
export function extractClientRecommendationsByScreenName({ data, screenName }: { data: unknown; screenName: string }) {
  if (!Array.isArray(data)) return null
  const screen: ScreenRecommendations | undefined = data.find((entry) => entry?.screenName === screenName)
  if (!Array.isArray(screen?.recommendations)) return null
  const recommendations = screen.recommendations
    .filter((recommendation) => recommendation?.collectionPosition !== undefined)
    .sort((a, b) => positionOf(a) - positionOf(b))
  return { ...screen, recommendations }
}

/** True, or what is wrong with the record. */
export function isValidClientRecommendationTypes(recommendation: unknown) {
  const { issues } = safeParse(clientRecommendationSchema, recommendation)
  return issues ? `${issues[0].type} - ${issues[0].message}` : true
}

type Window = { startDate?: string | null; endDate?: string | null }

const timeOf = (date?: string | null) => (date ? new Date(date).getTime() : undefined)

export function isValidClientRecommendationDates({ startDate, endDate }: Window) {
  const [start, end] = [timeOf(startDate), timeOf(endDate)]
  if (Number.isNaN(start) || Number.isNaN(end)) return false
  return start === undefined || end === undefined || end >= start
}

export function isClientRecommendationEnabledByDate({ startDate, endDate }: Window) {
  const now = Date.now()
  const [start = now, end = now] = [timeOf(startDate), timeOf(endDate)]
  return start <= now && now <= end
}

/** A row that isn't as it should be, or not for today, is left out. */
export const isClientRecommendationShown = (
  recommendation: ClientRecommendation | null | undefined,
): recommendation is ClientRecommendation =>
  recommendation?.isEnabled === true &&
  isValidClientRecommendationTypes(recommendation) === true &&
  isValidClientRecommendationDates(recommendation) &&
  isClientRecommendationEnabledByDate(recommendation)

function problemOf(recommendation: ClientRecommendation) {
  const types = isValidClientRecommendationTypes(recommendation)
  if (types !== true) return types
  return isValidClientRecommendationDates(recommendation) ? undefined : 'Invalid dates'
}

type Screen = { recommendations?: ClientRecommendation[] | null; screenName: string }

/** Tells the log about the first bad record. It stops nothing: each carousel looks at its own before it is drawn. */
export function verifyClientRecommendationsConfig({ recommendations, screenName }: Screen) {
  if (!Array.isArray(recommendations)) return false
  for (const recommendation of recommendations) {
    const problem = problemOf(recommendation)
    if (!problem) continue
    LogManager.log({
      payload: { error: new Error(problem), message: 'ClientRecommendationsError', customContext: { screenName } },
      options: { enableCrashlyticsLogging: false },
    })
    break
  }
  return true
}
