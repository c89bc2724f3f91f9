import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'

/** The plain surface that other cards add their own layout to. */
export function BaseCard({ style, ...rest }: ComponentProps<typeof View>) {
  return <View {...rest} style={[useStyles().card, style]} />
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors } }) => ({
  card: {
    backgroundColor: colors.neutral[50],
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.xl,
  },
}))
