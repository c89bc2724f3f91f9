import {
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureModuleDepositsAccountRoutes as Routes,
} from '@kuvo/util-navigation'

/** What a journey's stack finds inside the savings page. */
export const insideSavings = {
  [FeatureJourneyAuthenticatedCfRoutes.DEPOSITS]: [Routes.HOME, Routes.POCKETS, Routes.CARDS],
}
