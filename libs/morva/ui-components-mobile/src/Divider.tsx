import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'

interface DividerProps extends ComponentProps<typeof View> {
  size?: 'xs' | 'sm' | 'md'
}

/** A rule between sections. */
export function Divider({ size = 'xs', style, ...rest }: DividerProps) {
  const styles = useStyles()
  return <View role="separator" {...rest} style={[styles.rule, styles[size], style]} />
}

const useStyles = makeStyles((theme) => ({
  rule: { alignSelf: 'stretch', backgroundColor: theme.color.stroke.neutral.weak },
  xs: { height: 1 },
  sm: { height: theme.size[4] },
  md: { height: theme.size[8] },
}))
