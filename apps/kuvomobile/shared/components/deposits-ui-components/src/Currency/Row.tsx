import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'

/** An amount and its cents, level at the top. */
export const Row = ({ style, ...rest }: ComponentProps<typeof View>) => (
  <View {...rest} style={[useStyles().row, style]} />
)

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing[2] },
}))
