import { wallet } from '@kuvo/shared-feature-introduction'

export const AuthenticatedAssets = {
  Onboard01: wallet,
  Onboard02: require('./assets/onboarding/onboarding-page-02.png'),
  Onboard03: require('./assets/onboarding/onboarding-page-03.png'),
}

export const Xmas = {
  XmasHat: require('./assets/xmas/xmas-hat.png'),
  XmasBackground: require('./assets/xmas/xmas-background.png'),
}
