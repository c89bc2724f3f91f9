/*
 * Draws the border, fill and focus ring around a text field and follows the focus of what it
 * contains. A context tells nested frames whether one around them already draws, so that a field
 * doesn't get two borders. Status picks the colours, and the caller's style is laid on last.
 */
import { type ComponentProps, createContext, useContext, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { makeStyles } from '../theme/makeStyles'

export type FieldStatus = 'active' | 'focused' | 'success' | 'warning' | 'error' | 'disabled' | 'readOnly'

interface FieldFrameProps extends ComponentProps<typeof View> {
  /** A resting frame shows by itself that something in it has the focus. */
  status?: FieldStatus
}

/**
 * False means that no frame further out draws a border.
 */
const IsFramed = createContext(false)

/**
 * The frame of every text field. A frame inside another leaves the drawing to the outer one,
 * unless that one's border is taken away.
 */
export function FieldFrame({ status = 'active', style, onFocus, onBlur, ...rest }: FieldFrameProps) {
  const styles = useStyles()
  const [hasFocus, setHasFocus] = useState(false)
  const isInside = useContext(IsFramed)
  // A style may be a nested list or absent, so it is flattened before single values are read from
  // it.
  const own = StyleSheet.flatten(style)
  const isBare = isInside || own?.borderWidth === 0
  // Focus changes only a resting frame: one with status `error` keeps its error colours while
  // focused.
  const shown = status === 'active' && hasFocus ? 'focused' : status
  // A bare outermost frame passes on false, so the next one inside draws. Once a frame has drawn,
  // all those within it receive true.
  return (
    <IsFramed value={isInside || !isBare}>
      <View
        {...rest}
        onFocus={(event) => {
          // The caller's handler was taken out of `rest`, so it has to be called here or it would
          // be lost.
          setHasFocus(true)
          onFocus?.(event)
        }}
        onBlur={(event) => {
          setHasFocus(false)
          onBlur?.(event)
        }}
        style={[
          styles.row,
          !isBare && [styles.frame, styles[shown]],
          own?.height !== undefined && styles.sized,
          isInside && styles.inside,
          style,
        ]}
      />
    </IsFramed>
  )
}

/**
 * `sized` follows `frame` in the style list and lifts its minimum: a given height of 40 would
 * otherwise be held at 50.
 */
const useStyles = makeStyles(({ color: { background, stroke }, spacing, border: { radius } }) => {
  const resting = { backgroundColor: background.neutral.default, borderColor: stroke.neutral.default }
  const inactive = { ...resting, backgroundColor: background.neutral.strong }
  return {
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing[8] },
    inside: { flexGrow: 1, flexShrink: 1 },
    frame: {
      minHeight: 50,
      paddingHorizontal: spacing[16],
      paddingVertical: spacing[12],
      borderRadius: radius.round[16],
      borderWidth: 1,
    },
    sized: { minHeight: 0, paddingVertical: 0 },
    active: resting,
    focused: {
      ...resting,
      borderColor: stroke.interactive.default,
      boxShadow: `0px 0px 0px 4px ${stroke.interactive.weakest}`,
    },
    success: { backgroundColor: background.success.weaker, borderColor: stroke.success.default },
    warning: { backgroundColor: background.warning.weaker, borderColor: stroke.warning.default },
    error: { backgroundColor: background.danger.weaker, borderColor: stroke.danger.default },
    disabled: inactive,
    readOnly: inactive,
  }
})
