/*
 * Sets a pressable field beside a cart button. A press on the field goes to the caller through
 * onInputPress, while the cart button deals with its own. Toggles decide which of two cart buttons
 * appears, and the count for the plain one comes from the cart in the store.
 */
import { SHOP_FEATURE_TOGGLES, useCartStructureRework } from '@kuvo/data-access-feature-toggle'
import { useClientToggle } from '@kuvo/shared-hooks'
import { type MarketplaceState, useAuth } from '@kuvo/shared-state'
import { Touchable } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles, withAlpha } from '@kuvo/ui-theme'
import { FeatureModuleAcquisitionRoutes } from '@kuvo/util-navigation'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { CartIconButton } from '../../components/cart/CartIconButton'
import { cartSelector } from '../../state/marketplaceStore'
import { ShoppingCartButton } from './ShoppingCartButton'

interface SearchBarShoppingCartProps {
  placeholder: string
  onInputPress: () => void
  /** The route name of the screen that shows it. */
  screenName?: string
}

/** Looks like a search field, but only reports the press: the search has a screen of its own. */
export function SearchBarShoppingCart({
  placeholder,
  onInputPress,
  screenName = FeatureModuleAcquisitionRoutes.HOME,
}: SearchBarShoppingCartProps) {
  const styles = useStyles()
  // Only ShoppingCartButton is handed this count; CartIconButton gets the screen's name instead.
  const { itemQuantity } = useSelector((state: { marketplace: MarketplaceState }) => cartSelector(state))
  // Either toggle is enough for CartIconButton. Both hooks run before the choice, since React
  // needs the same hooks on each render.
  const hasCartIcon = useClientToggle(SHOP_FEATURE_TOGGLES.MARKETPLACE_CART_ICON_RELEASE)
  const { isNavbarRemovalEnabled } = useCartStructureRework(useAuth().id)
  return (
    <View style={styles.bar}>
      <Touchable onPress={onInputPress} style={styles.field}>
        <Icon name={IconName.Search} intensity="weak" />
        <Text.Body intensity="weak" numberOfLines={1} style={styles.placeholder}>
          {placeholder}
        </Text.Body>
      </Touchable>
      {hasCartIcon || isNavbarRemovalEnabled ? (
        <CartIconButton screenName={screenName} />
      ) : (
        <ShoppingCartButton itemQuantity={itemQuantity} />
      )}
    </View>
  )
}

/**
 * The field takes the width that the cart button leaves, and the placeholder fills what remains
 * beside the icon, so a long text is cut to its one line instead of pushing the button out.
 */
const useStyles = makeStyles(({ color: { background, stroke }, uiKit: { colors }, ...theme }) => ({
  bar: {
    flexDirection: 'row',
    gap: theme.Spacing8,
    marginBottom: theme.Spacing24,
    padding: theme.Spacing4,
    borderRadius: 16,
    backgroundColor: colors.system[50],
    boxShadow: `0px 0px 8px ${withAlpha(stroke.neutral.strong, 0.1)}`,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    gap: theme.Spacing8,
    padding: theme.Spacing8,
    borderRadius: 16,
    backgroundColor: background.neutral.strong,
  },
  placeholder: { flex: 1 },
}))
