/*
 * Draws a green strip with a centred label and, when an icon name is given, a small framed badge
 * before it. The other view props go to the outer view, and a `style` from the caller comes after
 * the strip's own, so it wins where both set the same property.
 */
import { Icon, type IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'

interface IncentiveBannerProps extends Omit<ComponentProps<typeof View>, 'children'> {
  label: string
  /**
   * The intersection with `{}` takes any string, yet lets editors still suggest the known names.
   */
  iconName?: IconName | (string & {})
}

/** A discount or a benefit, announced above a screen’s content. */
export function IncentiveBanner({ label, iconName, style, ...rest }: IncentiveBannerProps) {
  const styles = useStyles()
  return (
    <View {...rest} style={[styles.strip, style]}>
      {iconName && (
        <View style={styles.badge}>
          <Icon name={iconName} size={16} color="green" />
        </View>
      )}
      <Text.Body color="green" intensity="700" numberOfLines={2} style={styles.label}>
        {label}
      </Text.Body>
    </View>
  )
}

/**
 * The height is fixed and what exceeds it is cut off: two lines of 18 need 36, so a larger line
 * height or a third line needs a taller strip.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors, size }, ...theme }) => ({
  strip: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    height: size[40],
    gap: theme.Spacing8,
    paddingHorizontal: theme.Spacing16,
    backgroundColor: colors.green[50],
    borderBottomWidth: 1,
    borderColor: colors.green[200],
    overflow: 'hidden',
  },
  // Two lines just fit.
  label: { lineHeight: 18 },
  badge: {
    width: size[20],
    height: size[20],
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.green[100],
    borderWidth: 1,
    borderColor: colors.green[200],
    borderRadius: borderRadius.md,
  },
}))
