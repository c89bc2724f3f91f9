import { KeyboardLayout } from '@kuvo/ui-components'
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

/** A whole screen whose lower end stays above the keyboard. */
export const KeyboardStickyLayout = ({ style, ...rest }: ComponentProps<typeof KeyboardLayout>) => (
  <KeyboardLayout {...rest} style={[styles.screen, style]} />
)

const styles = StyleSheet.create({ screen: { flex: 1 } })
