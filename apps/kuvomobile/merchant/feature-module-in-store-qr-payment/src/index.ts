// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { QrFloatingButton } from './entry/QrFloatingButton'
export { QrScannerEntry } from './entry/QrScannerEntry'
export { useQrScannerOnboarding } from './entry/useQrScannerOnboarding'
export { QrScanner } from './scanner/QrScanner'
export { QrErrorSheet } from './sheets/QrErrorSheet'
export { QrScannerOnboarding } from './sheets/QrScannerOnboarding'
