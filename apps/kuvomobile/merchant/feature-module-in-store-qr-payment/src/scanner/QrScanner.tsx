import { QrScannerProvider } from './QrScannerProvider'
import { UiStates } from './UiStates'

/** Reads one code, and gives it to the screen that has opened this one. */
export const QrScanner = () => (
  <QrScannerProvider>
    <UiStates.Optimal />
  </QrScannerProvider>
)
