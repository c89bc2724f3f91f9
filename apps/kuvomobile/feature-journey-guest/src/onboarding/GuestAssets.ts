/**
 * Bundles the onboarding pictures; Metro needs the `require` paths as literals.
 */
export const GuestAssets = {
  Onboard01: require('../assets/onboarding/onboarding-page-01.png'),
  Onboard02: require('../assets/onboarding/onboarding-page-02.png'),
  Onboard03: require('../assets/onboarding/onboarding-page-03.png'),
}
