/*
 * Draws the square button to the cart, with a badge where there is a label. It keeps no state and
 * doesn't navigate: its callers work out the label and decide what a press does. The same
 * `badgeLabel` feeds the visible badge and the accessibility value, so the two can't differ.
 */
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { TouchArea } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native'

interface CartSquareProps {
  /**
   * Only `null` hides the badge, so an empty cart has to come as `null` and not as a text.
   */
  badgeLabel: string | null
  /** So far the badge stands out over the corner. */
  overhang: 8 | 12
  onPress: () => void
  /**
   * Comes after the button's own styles, so what it sets wins over them.
   */
  containerStyle?: StyleProp<ViewStyle>
}

/** What all buttons to the cart look like here. */
export function CartSquare({ badgeLabel, overhang, onPress, containerStyle }: CartSquareProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'cart' })
  const styles = useStyles()
  return (
    <Pressable
      testID="marketplace.cart-icon-button"
      role="button"
      aria-label={t('cart-icon-accessibility-label')}
      accessibilityValue={badgeLabel === null ? undefined : { text: badgeLabel }}
      onPress={onPress}
      style={[styles.button, containerStyle]}
    >
      <TouchArea />
      <Icon name={IconName.ShoppingCart} color="interactive" />
      {badgeLabel !== null && (
        <View style={[styles.badge, { top: -overhang, right: -overhang }]}>
          <Text.Legal color="system" intensity="50">
            {badgeLabel}
          </Text.Legal>
        </View>
      )}
    </Pressable>
  )
}

/**
 * The badge is positioned absolutely, so it doesn't push the icon out of the centre. Its offsets
 * are set inline above, as they depend on `overhang`.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors, size } }) => ({
  button: {
    width: size[40],
    height: size[40],
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.md,
    backgroundColor: colors.kuvo[50],
  },
  badge: {
    position: 'absolute',
    width: size[24],
    height: size[24],
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: colors.system[50],
    borderRadius: borderRadius.full,
    backgroundColor: colors.kuvo[700],
  },
}))
