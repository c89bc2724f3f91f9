import { CameraPreview } from '@kuvo/util-camera'
import { StyleSheet } from 'react-native'
import { CameraQRSquare } from './CameraQRSquare'
import { useQrScannerContext } from './QrScannerProvider'
import { ScannerFrame } from './ScannerFrame'

export function Optimal() {
  const { handleBarcodeScanned, handleCameraFailure } = useQrScannerContext()
  return (
    <ScannerFrame
      camera={
        <CameraPreview
          barcodeScannerSettings={onlyQr}
          onBarcodeScanned={handleBarcodeScanned}
          onFailure={handleCameraFailure}
          style={StyleSheet.absoluteFill}
        />
      }
    >
      <CameraQRSquare />
    </ScannerFrame>
  )
}

const onlyQr = { barcodeTypes: ['qr' as const] }
