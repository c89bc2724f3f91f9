import { OriginationsRoutes as Routes } from '@kuvo/util-navigation'

const PREFIX = 'FEATURE_MODULE_ORIGINATIONS_'

/** Names without a screen of their own, and where they lead. */
const others: Record<string, string> = {
  START: Routes.FEATURE_MODULE_ORIGINATIONS_PRIVACY_POLICY_CO,
  RECOVER: Routes.FEATURE_MODULE_ORIGINATIONS_ALREADY_APPLICATION_IN_COURSE,
  REJECTED_CO: Routes.FEATURE_MODULE_ORIGINATIONS_REJECTED_SCREEN,
  LOAN_INFORMATION: Routes.FEATURE_MODULE_ORIGINATIONS_GENERAL_ERROR_SCREEN,
  LOAN_INFORMATION_CO: Routes.FEATURE_MODULE_ORIGINATIONS_GENERAL_ERROR_SCREEN,
}

/**
 * The server names a screen by its route or by its stage ("PrivacyPolicyCo"). Both are one screen: a second copy of it
 * would send everything twice. A name that this app doesn't know leads to the error page, and not to nowhere.
 */
export function routeOf(name: string): string {
  const stage = name.startsWith(PREFIX)
    ? name.slice(PREFIX.length)
    : name.replace(/([a-z])([A-Z])/g, '$1_$2').toUpperCase()
  const route = Object.hasOwn(others, stage) ? others[stage] : PREFIX + stage
  return route && Object.hasOwn(Routes, route) ? route : Routes.FEATURE_MODULE_ORIGINATIONS_GENERAL_ERROR_SCREEN
}
