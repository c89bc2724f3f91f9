/*
 * Declares the events of the QR scanner and of the store home, for the plan's index to merge.
 */
import { event } from './event'

/**
 * Separate from the type of the same name among the identity events; a field added here becomes
 * part of each scanner event, and required unless marked optional.
 */
type OnScreen = { screenName: string }

/** In-store payment by QR code, and the home from which it starts. */
export const qrPaymentEvents = {
  selectAllCategories: event(),
  selectExploreStores: event(),
  selectQrScannerActivateCamera: event<OnScreen>(),
  selectQrScannerErrorDismiss: event<OnScreen>(),
  selectQrScannerOnboardingClose: event<OnScreen>(),
  selectQrScannerOnboardingStart: event<OnScreen>(),
  selectQrScannerPermissionDismiss: event<OnScreen>(),
  selectQrScannerRetry: event<OnScreen>(),
  viewQrScannerError: event<OnScreen & { errorType: string }>(),
  viewQrScannerOnboarding: event<OnScreen>(),
  viewQrScannerPermissionRequest: event<OnScreen>(),
}
