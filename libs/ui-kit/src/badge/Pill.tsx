import { makeStyles } from '@kuvo/ui-theme'
import { View, type ViewProps } from 'react-native'
import { Text, type TextProps } from '../text/Text'

interface PillProps extends ViewProps {
  /** How its text is drawn. */
  ink: Pick<TextProps, 'color' | 'intensity' | 'style'>
  children: string
}

/** A count or a word in a pill. */
export function Pill({ ink, style, children, ...rest }: PillProps) {
  const styles = useStyles()
  return (
    <View {...rest} style={[styles.pill, style]}>
      <Text.Title variant="caption" numberOfLines={1} {...ink}>
        {children}
      </Text.Title>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, size, spacing } }) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: size[20],
    height: size[20],
    paddingHorizontal: spacing[1],
    borderRadius: borderRadius.full,
  },
}))
