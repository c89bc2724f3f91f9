import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleCheckoutRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Touchable } from '../Touchable/Touchable'

interface CartButtonProps {
  itemQuantity: number
  containerStyle?: StyleProp<ViewStyle>
}

export function CartButton({ itemQuantity, containerStyle }: CartButtonProps) {
  const { t } = useTranslation('ui-components', { keyPrefix: 'cart-button' })
  const styles = useStyles()
  const navigation = useKuvoNavigation()
  const hasItems = itemQuantity > 0
  const openCart = () =>
    navigation.navigate(FeatureModuleCheckoutRoutes.FEATURE_MODULE_CHECKOUT_CART_SUMMARY, {
      ampliParams: { shouldNotFireEvent: true },
    })

  return (
    <Touchable
      aria-label={hasItems ? t('with-products', { count: itemQuantity }) : t('empty')}
      onPress={openCart}
      style={[styles.button, containerStyle]}
    >
      <Icon name="shopping-cart" color="interactive" />
      {hasItems && (
        <View style={styles.ring}>
          <View style={styles.disc}>
            <Text.Legal color="system" intensity="50">
              {itemQuantity}
            </Text.Legal>
          </View>
        </View>
      )}
    </Touchable>
  )
}

const useStyles = makeStyles(({ color: { background }, size, spacing }) => ({
  button: {
    width: size[40],
    height: size[40],
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing[8],
    borderRadius: spacing[12],
    backgroundColor: background.interactive.weaker,
  },
  ring: {
    position: 'absolute',
    top: -spacing[8],
    right: -spacing[8],
    // A number of two digits makes it wider.
    minWidth: 18,
    height: 18,
    padding: 1,
    borderRadius: 9,
    backgroundColor: background.neutral.default,
  },
  disc: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 3,
    borderRadius: size[8],
    backgroundColor: background.interactive.default,
  },
}))
