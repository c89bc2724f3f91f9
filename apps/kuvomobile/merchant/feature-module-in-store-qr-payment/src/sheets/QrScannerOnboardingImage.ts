/**
 * Bundles the onboarding picture as a source for React Native's Image.
 */
export const QrScannerOnboardingImage = require('../assets/onboarding/qr-scanner-onboarding.png')
