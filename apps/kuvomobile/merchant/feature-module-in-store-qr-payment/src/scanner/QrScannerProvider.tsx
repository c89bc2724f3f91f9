import { useKuvoNavigation } from '@kuvo/util-navigation'
import type { ReactNode } from 'react'
import { createRequiredContext } from '../createRequiredContext'
import { type ScanRequest, scanRequest } from './scanRequest'

function useQrScanner() {
  const navigation = useKuvoNavigation()

  function answer(tell: (request: ScanRequest) => void) {
    const request = scanRequest.take()
    if (!request) return
    navigation.goBack()
    tell(request)
  }

  return {
    handleBarcodeScanned({ data }: { data: string }) {
      if (data) answer(({ onRead }) => onRead(data))
    },
    handleCameraFailure: () => answer(({ onCameraFailure }) => onCameraFailure()),
    handleGoBack: () => navigation.goBack(),
  }
}

const [QrScannerContext, useQrScannerContext] = createRequiredContext<ReturnType<typeof useQrScanner>>('QrScanner')

export { useQrScannerContext }

export const QrScannerProvider = ({ children }: { children: ReactNode }) => (
  <QrScannerContext value={useQrScanner()}>{children}</QrScannerContext>
)
