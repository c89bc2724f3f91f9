import { DATE, EXPIRES_SOON_PLURAL, EXPIRES_SOON_SINGULAR } from '../vocabulary/benefitCardConstants'

/** Shortly before its end a benefit counts the days; until then it names the date. */
export function getExpirationTranslationKey(isExpiringSoon: boolean, daysLeft: number) {
  if (!isExpiringSoon) return DATE
  return daysLeft > 1 ? EXPIRES_SOON_PLURAL : EXPIRES_SOON_SINGULAR
}
