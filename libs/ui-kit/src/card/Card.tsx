import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'

export interface CardProps extends ComponentProps<typeof View> {
  variant?: 'default' | 'contrast'
}

export function Card({ variant = 'default', style, ...rest }: CardProps) {
  const styles = useStyles()
  return <View {...rest} style={[styles.box, variant === 'contrast' && styles.contrast, style]} />
}

export function CardContent({ style, ...rest }: ComponentProps<typeof View>) {
  const styles = useStyles()
  return <View {...rest} style={[styles.content, style]} />
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, spacing } }) => ({
  box: {
    minWidth: 140,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.xl,
    backgroundColor: colors.system[50],
  },
  contrast: { backgroundColor: colors.neutral[100] },
  content: { padding: spacing[4] },
}))
