/*
 * Provides the two layers of the camera's screen: a full-size container that is hidden in session
 * recordings, and an overlay set a little below its top.
 */
import { hiddenInRecording } from '@kuvo/data-access-session-monitor'
import { WINDOW_WIDTH } from '@kuvo/ui-components'
import { makeStyles, size } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'

/**
 * CameraPhotoInstructions reckons its padding and its shade from this same value, so the overlay
 * can move without the two drifting apart.
 */
export const OVERLAY_TOP = size[20]

type Box = ComponentProps<typeof View>

/** The camera’s screen; grey until there is a picture. */
export const Container = ({ style, ...rest }: Box) => (
  <View {...hiddenInRecording} {...rest} style={[useStyles().container, style]} />
)

/** What lies over the camera. */
export const InstructionsContainer = ({ style, ...rest }: Box) => (
  <View {...rest} style={[useStyles().instructions, style]} />
)

/**
 * The overlay covers nearly the whole camera; box-none keeps it from swallowing touches meant for
 * what lies below.
 */
const useStyles = makeStyles(({ uiKit: { colors } }) => ({
  container: { flex: 1, minWidth: WINDOW_WIDTH, backgroundColor: colors.neutral[700] },
  instructions: {
    position: 'absolute',
    top: OVERLAY_TOP,
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 10,
    pointerEvents: 'box-none',
  },
}))
