import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'

type Box = ComponentProps<typeof View>

/** A bar of three places; the outer ones keep theirs when empty, so that the middle stays in the middle. */
export function HeaderBar({ style, ...rest }: Box) {
  return <View {...rest} style={[styles.bar, style]} />
}

export function HeaderSide({ style, ...rest }: Box) {
  return <View {...rest} style={[styles.side, style]} />
}

export function HeaderMiddle({ style, ...rest }: Box) {
  return <View {...rest} style={[styles.middle, style]} />
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 64,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  side: { minWidth: 40, minHeight: 40, alignItems: 'center', justifyContent: 'center' },
  middle: { flex: 1, minHeight: 40, alignItems: 'center', justifyContent: 'center' },
})
