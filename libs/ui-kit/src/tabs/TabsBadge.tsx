import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { Text } from '../text/Text'
import { TabsBadgeVariant } from './context'

export interface TabsBadgeProps {
  text: string
  variant?: TabsBadgeVariant
  testID?: string
}

export function TabsBadge({ text, variant = TabsBadgeVariant.BRAND, testID }: TabsBadgeProps) {
  const styles = useStyles()
  return (
    <View testID={testID} style={[styles.badge, styles[variant]]}>
      <Text.Title variant="caption" numberOfLines={1} maxFontSizeMultiplier={1.2} {...inks[variant]}>
        {text}
      </Text.Title>
    </View>
  )
}

const inks = {
  [TabsBadgeVariant.DEFAULT]: { color: 'neutral', intensity: '700' },
  [TabsBadgeVariant.BRAND]: { color: 'contrast' },
  [TabsBadgeVariant.DESTRUCTIVE]: { color: 'red', intensity: '700' },
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, size, spacing } }) => ({
  badge: {
    minWidth: size[20],
    height: size[20],
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing[1],
    borderRadius: borderRadius.full,
  },
  default: { backgroundColor: colors.neutral[100] },
  brand: { backgroundColor: colors.kuvo[700] },
  destructive: { backgroundColor: colors.red[100] },
}))
