import { CameraView, type CameraViewProps } from 'expo-camera'
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CameraDeviceSide } from './CameraDeviceSide'

interface CameraPreviewProps extends Pick<CameraViewProps, 'barcodeScannerSettings' | 'onBarcodeScanned' | 'style'> {
  /** The back one unless said otherwise. */
  side?: CameraDeviceSide
  onReady?: () => void
  /** The camera could not be opened: another app may hold it. */
  onFailure?: () => void
  /** Lies over the picture. */
  children?: ReactNode
  ref?: Ref<{ takePhoto: () => Promise<string> }>
}

/** What the camera sees. `takePhoto` answers the path of a file that belongs to whoever asked for it. */
export function CameraPreview({ side, onReady, onFailure, style, children, ref, ...scanner }: CameraPreviewProps) {
  const camera = useRef<CameraView>(null)
  const [isReady, setIsReady] = useState(false)

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      if (!camera.current || !isReady) throw new Error('The camera is not ready')
      // Place and time stay out of the file.
      const { uri } = await camera.current.takePictureAsync({ quality: 0.7, exif: false, imageType: 'jpg' })
      return uri
    },
  }))

  return (
    <View style={[styles.preview, style]}>
      <CameraView
        {...scanner}
        ref={camera}
        facing={side}
        animateShutter={false}
        onCameraReady={() => {
          setIsReady(true)
          onReady?.()
        }}
        onMountError={onFailure}
        style={StyleSheet.absoluteFill}
      />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ preview: { flex: 1, overflow: 'hidden' } })
