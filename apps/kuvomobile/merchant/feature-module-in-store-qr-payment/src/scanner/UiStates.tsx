import { CodeScanner } from '@kuvo/code-scanner'
import { useTranslation } from 'react-i18next'
import { useQrScannerContext } from './QrScannerProvider'

function Optimal() {
  const { t } = useTranslation('feature-module-in-store-qr-payment', { keyPrefix: 'camera' })
  const { handleBarcodeScanned, handleCameraFailure, handleGoBack } = useQrScannerContext()
  return (
    <CodeScanner
      subtitle={t('subtitle')}
      onRead={(data) => handleBarcodeScanned({ data })}
      onCameraFailure={handleCameraFailure}
      onClose={handleGoBack}
    />
  )
}

export const UiStates = { Optimal }
