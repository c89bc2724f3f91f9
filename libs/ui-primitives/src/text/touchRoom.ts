import { type DimensionValue, type StyleProp, StyleSheet, type TextStyle } from 'react-native'

const fingertip = 44

const sum = (own: DimensionValue | object | undefined, more: number) => (typeof own === 'number' ? own + more : more)

/**
 * A pressable text can't hold a transparent child on every platform: padding makes room for a fingertip above and
 * below its words, and an equal negative margin gives the place back.
 */
export function touchRoom(style: StyleProp<TextStyle>): TextStyle | undefined {
  const own = StyleSheet.flatten(style) ?? {}
  const reach = (fingertip - (own.lineHeight ?? 20)) / 2
  if (reach <= 0 || own.height !== undefined) return undefined
  return {
    paddingTop: sum(own.paddingTop ?? own.paddingVertical ?? own.padding, reach),
    paddingBottom: sum(own.paddingBottom ?? own.paddingVertical ?? own.padding, reach),
    marginTop: sum(own.marginTop ?? own.marginVertical ?? own.margin, -reach),
    marginBottom: sum(own.marginBottom ?? own.marginVertical ?? own.margin, -reach),
  }
}
