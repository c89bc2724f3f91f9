import { type UiKitTheme, useTheme } from '@kuvo/ui-theme'
import { StyleSheet } from 'react-native'
import { Pill } from './Pill'

export const badgeVariants = ['default', 'secondary', 'outline', 'destructive', 'ghost'] as const
export type BadgeVariant = (typeof badgeVariants)[number]

export function getVariantStyle({ colors }: Pick<UiKitTheme, 'colors'>, variant: BadgeVariant) {
  const { cf, kuvo, neutral, red } = colors
  const looks = {
    default: { backgroundColor: cf[700], textColor: kuvo[100], borderColor: 'transparent', borderWidth: 1 },
    secondary: { backgroundColor: neutral[100], textColor: neutral[600], borderColor: 'transparent', borderWidth: 1 },
    outline: { backgroundColor: neutral[50], textColor: neutral[950], borderColor: neutral[100], borderWidth: 1 },
    destructive: { backgroundColor: red[50], textColor: red[700], borderColor: 'transparent', borderWidth: 1 },
    ghost: { backgroundColor: 'transparent', textColor: neutral[950], borderColor: 'transparent', borderWidth: 0 },
  } satisfies Record<BadgeVariant, object>
  return looks[variant] ?? looks.default
}

export interface BadgeProps {
  text: string
  variant?: BadgeVariant
  testID?: string
}

export function Badge({ text, variant = 'default', testID }: BadgeProps) {
  const { textColor, ...frame } = getVariantStyle(useTheme().uiKit, variant)
  return (
    <Pill testID={testID} style={[styles.badge, frame]} ink={{ style: { color: textColor } }}>
      {text}
    </Pill>
  )
}

const styles = StyleSheet.create({ badge: { alignSelf: 'flex-start' } })
