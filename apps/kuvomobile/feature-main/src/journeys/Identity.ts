import { lazyScreen } from '@kuvo/util-navigation'

/** The journey of whoever isn't logged in. */
export const Identity = lazyScreen(() => import('@kuvo/feature-journey-identity'), 'FeatureModuleAuthStackNavigator')
