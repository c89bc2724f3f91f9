import { StorageKeys } from '@kuvo/data-access-storage'
import { useStoredMark } from './useStoredMark'

/** The hint at the button. It would rather never show than come back each time. */
export function useQrScannerTooltip() {
  const [isDismissed, dismissTooltip] = useStoredMark(StorageKeys.QR_SCANNER_TOOLTIP_DISMISSED, true)
  return { isTooltipVisible: isDismissed === false, dismissTooltip }
}
