import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'

/** A screen's quick actions side by side, or what holds their place. */
export function ActionsRow({ style, ...rest }: ComponentProps<typeof View>) {
  return <View {...rest} style={[useStyles().row, style]} />
}

const useStyles = makeStyles((theme) => ({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'space-between', gap: theme.Spacing12 },
}))
