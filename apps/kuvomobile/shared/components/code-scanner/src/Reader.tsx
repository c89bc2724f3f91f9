/*
 * Reads QR codes with the native camera and draws the frame that shows where to hold them. Ground
 * fills the screen with the preview and passes on each code's text, while Place is only a picture
 * on top. The frame doesn't limit the reading: no scan area is handed to the camera.
 */
import { borderRadius, colors, withAlpha } from '@kuvo/ui-theme'
import { CameraPreview } from '@kuvo/util-camera'
import { StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'

export interface ReaderProps {
  onRead: (text: string) => void
  onCameraFailure: () => void
}

/** Fills the screen behind the rest. */
const Ground = ({ onRead, onCameraFailure }: ReaderProps) => (
  <CameraPreview
    barcodeScannerSettings={onlyQr}
    onBarcodeScanned={({ data }) => onRead(data)}
    onFailure={onCameraFailure}
    style={StyleSheet.absoluteFill}
  />
)

/**
 * One object for all renders, so the preview doesn't get new settings each time.
 */
const onlyQr = { barcodeTypes: ['qr' as const] }

/**
 * Equal to the viewBox, so one unit of the path is one point on screen. The lines run at 2 and 262
 * and are 4 wide, so they fill 0 to 4 and 260 to 264 and aren't cut off at the edge.
 */
const SIDE = 264

/** Where the code goes: all around it the camera's picture is dimmed. */
const Place = (_: ReaderProps) => (
  <View>
    <View style={styles.shade} />
    <Svg width={SIDE} height={SIDE} viewBox="0 0 264 264" fill="none">
      <Path
        d="M2 46V34A32 32 0 0 1 34 2H46M218 2H230A32 32 0 0 1 262 34V46M262 218V230A32 32 0 0 1 230 262H218M46 262H34A32 32 0 0 1 2 230V218"
        stroke={colors.system[50]}
        strokeWidth={4}
        strokeLinecap="round"
      />
    </Svg>
  </View>
)

export const Reader = { Ground, Place }

/** Reaches beyond the screen's edge on any phone. */
const SHADE = 1000

/**
 * The shade is a border with a hole in it. It reaches 1000 out on each side of the 264 square,
 * making 2264, and its border takes 1000 back from each side, which leaves exactly 264 clear. The
 * border's inner radius is the outer one less its width, hence SHADE is added to the radius wanted
 * for the hole. Without pointerEvents 'none' it would catch touches meant for what lies beneath
 * it.
 */
const styles = StyleSheet.create({
  shade: {
    position: 'absolute',
    inset: -SHADE,
    borderWidth: SHADE,
    borderRadius: SHADE + borderRadius['2xl'],
    borderColor: withAlpha(colors.neutral[950], 0.5),
    pointerEvents: 'none',
  },
})
