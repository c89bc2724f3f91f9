/*
 * Draws a cart button with a badge for the number of items. What the badge says and where a press
 * leads come from `useCartIconButton`; here there is only the drawing.
 */
import { Icon, Text } from '@kuvo/ui-kit'
import { TouchArea } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native'
import { useCartIconButton } from './useCartIconButton'

interface CartIconButtonProps {
  /** The route name of the screen that shows it. */
  screenName: string
  /**
   * Comes last in the style list, so it wins over the button's own size, colour and place.
   */
  containerStyle?: StyleProp<ViewStyle>
}

export function CartIconButton({ screenName, containerStyle }: CartIconButtonProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'cart' })
  const styles = useStyles()
  // The label is a finished text or null. Null leaves the badge out altogether, so an empty cart
  // shows the bare icon. The accessible name stays the same whatever the count.
  const { badgeLabel, handlePress } = useCartIconButton(screenName)
  return (
    <Pressable
      testID="marketplace.cart-icon-button"
      role="button"
      aria-label={t('cart-icon-accessibility-label')}
      onPress={handlePress}
      style={[styles.button, containerStyle]}
    >
      <TouchArea />
      <Icon name="shopping-cart" color="interactive" />
      {badgeLabel !== null && (
        <View style={styles.badge}>
          <Text.Legal color="system" intensity="50">
            {badgeLabel}
          </Text.Legal>
        </View>
      )}
    </Pressable>
  )
}

/**
 * The badge is taken out of the layout and pushed past the top right corner, so its coming and
 * going doesn't move the icon.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors, size }, ...theme }) => ({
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
    top: -theme.Spacing8,
    right: -theme.Spacing8,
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
