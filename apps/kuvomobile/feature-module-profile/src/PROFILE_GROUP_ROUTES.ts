/*
 * Lists the four route names that count as the profile group.
 */
import { FeatureProfileRoutes as Routes } from '@kuvo/util-navigation'

export const PROFILE_GROUP_ROUTES = [
  Routes.FEATURE_MODULE_PROFILE_MAIN_SCREEN,
  Routes.FEATURE_MODULE_PROFILE_MAIN,
  Routes.FEATURE_MODULE_PURCHASES,
  Routes.FEATURE_MODULE_DOCUMENTS,
]
