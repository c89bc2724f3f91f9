/*
 * Pads a tab's content by `Spacing16`; the caller can override both the role and the padding.
 */
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { useTokens } from '../foundations/useTokens'

/** The content of a tab. */
export function TabPanel({ style, ...rest }: ComponentProps<typeof View>) {
  return <View role="tabpanel" {...rest} style={[{ padding: useTokens().Spacing16 }, style]} />
}
