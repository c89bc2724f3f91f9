import { levenshteinDistance } from './levenshteinDistance'

/** The first of two that are equally near is the likelier one. */
const COMMON_DOMAINS = ['gmail.com', 'hotmail.com', 'outlook.com', 'yahoo.com', 'icloud.com']

/** The domain that was probably meant, for what stands after the "@"; null if there is nothing to correct. */
export function findSimilarDomain(text?: string | null) {
  if (!text) return null
  let best: string | null = null
  let shortest = 3
  for (const domain of COMMON_DOMAINS) {
    const distance = levenshteinDistance(text.toLowerCase(), domain)
    if (distance === 0 || distance >= shortest) continue
    best = domain
    shortest = distance
  }
  return best
}
