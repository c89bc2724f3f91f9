import { StorageKeys } from '@kuvo/data-access-storage'
import { useStoredMark } from './useStoredMark'

/** Whether somebody has been told how to pay by code. */
export function useQrScannerOnboarding() {
  const [isComplete, markOnboardingComplete] = useStoredMark(StorageKeys.QR_SCANNER_ONBOARDED, false)
  return { hasSeenOnboarding: isComplete === true, isLoaded: isComplete !== undefined, markOnboardingComplete }
}
