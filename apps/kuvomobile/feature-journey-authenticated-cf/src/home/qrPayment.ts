import { lazyScreen } from '@kuvo/util-navigation'

const payment = () => import('@kuvo/feature-module-in-store-qr-payment')

export const QrScannerEntry = lazyScreen(payment, 'QrScannerEntry')
export const QrScanner = lazyScreen(payment, 'QrScanner')
