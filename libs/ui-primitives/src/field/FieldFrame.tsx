import { makeStyles } from '@kuvo/ui-theme'
import { type ComponentProps, createContext, useContext, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type FieldStatus, useFieldLooks, useFieldRings } from './looks'

export interface FieldFrameProps extends ComponentProps<typeof View> {
  status?: FieldStatus
  /** For what is open or written in elsewhere; a frame sees by itself that something in it has the focus. */
  isFocused?: boolean
}

/** What surrounds a field: nothing, a frame whose border was taken away, or one that is drawn. */
const Surroundings = createContext<'none' | 'bare' | 'drawn'>('none')

/**
 * The frame of every field.
 * A frame inside another leaves the drawing to the outer one, unless that one's border is taken away.
 */
export function FieldFrame({ status = 'active', isFocused = false, style, onFocus, onBlur, ...rest }: FieldFrameProps) {
  const styles = useStyles()
  const looks = useFieldLooks()
  const rings = useFieldRings()
  const [hasFocus, setHasFocus] = useState(false)
  const isInside = useContext(Surroundings) === 'drawn'
  const own = StyleSheet.flatten(style)
  const isDrawn = !isInside && own?.borderWidth !== 0
  const isActive = isFocused || hasFocus
  return (
    <Surroundings value={isInside || isDrawn ? 'drawn' : 'bare'}>
      <View
        {...rest}
        onFocus={(event) => {
          setHasFocus(true)
          onFocus?.(event)
        }}
        onBlur={(event) => {
          setHasFocus(false)
          onBlur?.(event)
        }}
        style={[
          styles.row,
          isDrawn && [styles.frame, looks[status === 'active' && isActive ? 'focused' : status]],
          isDrawn && isActive && rings[status],
          own?.height !== undefined && styles.sized,
          isInside && styles.filling,
          style,
        ]}
      />
    </Surroundings>
  )
}

/** The caption, frame and message of one field. Inside a frame it takes the room that there is. */
export function FieldColumn({ style, ...rest }: ComponentProps<typeof View>) {
  const styles = useStyles()
  const isInside = useContext(Surroundings) !== 'none'
  return <View {...rest} style={[styles.column, isInside && styles.filling, style]} />
}

const useStyles = makeStyles(({ spacing, border: { radius } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing[8] },
  column: { gap: spacing[8] },
  filling: { flexGrow: 1, flexShrink: 1 },
  frame: {
    minHeight: 50,
    paddingHorizontal: spacing[16],
    paddingVertical: spacing[12],
    borderRadius: radius.round[16],
    borderWidth: 1,
  },
  sized: { minHeight: 0, paddingVertical: 0 },
}))
