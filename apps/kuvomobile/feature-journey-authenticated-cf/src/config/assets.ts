import { wallet } from '@kuvo/shared-feature-introduction'

export const AuthenticatedAssets = {
  Onboard01: require('./assets/onboarding/onboarding-page-01.png'),
  Onboard02: wallet,
  Onboard03: require('./assets/onboarding/onboarding-page-03.png'),
}
