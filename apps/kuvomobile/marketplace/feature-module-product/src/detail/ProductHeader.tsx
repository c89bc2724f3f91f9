import { CartIconButton, MarketplaceRoutes } from '@kuvo/shared-feature-marketplace'
import { useEnterFromShop, useLeaveInShop } from '@kuvo/shared-hooks'
import { useAuth } from '@kuvo/shared-state'
import { FavoriteButton, Touchable } from '@kuvo/ui-components'
import { Icon, snackbar } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useShareProduct } from '../share/useShareProduct'
import type { Product } from './types'

import { useRemoveProductDetailFavorite, useSaveProductDetailFavorite } from './useProductDetailFavorite'

/** The way back, and what can be done with a product besides buying it. */
export function ProductHeader({ product }: { product: Product }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details' })
  const styles = useStyles()
  const share = useShareProduct(product)
  const { isFavorite, isSaving, toggle } = useFavorite(product)
  return (
    <View style={styles.row}>
      <Touchable aria-label={t('back')} onPress={useLeaveInShop()} style={styles.button}>
        <Icon name="left" size={24} />
      </Touchable>
      <View style={styles.actions}>
        <Touchable aria-label={t('share.label')} onPress={share} style={styles.button}>
          <Icon name="share-network" size={24} />
        </Touchable>
        <FavoriteButton
          isChecked={isFavorite}
          accessibilityLabel={t(isFavorite ? 'remove-favorite' : 'add-favorite')}
          iconProps={{ size: 'sm', color: isFavorite ? 'ColorIconPrimaryDefault' : 'ColorIconBaseStrong' }}
          disabled={isSaving}
          onPress={toggle}
          style={styles.button}
        />
        <CartIconButton
          screenName={MarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL}
          containerStyle={styles.cart}
        />
      </View>
    </View>
  )
}

function useFavorite({ id, isFavorite }: Product) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details' })
  const { isLoggedIn } = useAuth()
  const enter = useEnterFromShop()
  const save = useSaveProductDetailFavorite()
  const remove = useRemoveProductDetailFavorite()
  return {
    isFavorite,
    isSaving: save.isLoading || remove.isLoading,
    toggle() {
      if (!isLoggedIn) return enter({ productId: id })
      const { mutate } = isFavorite ? remove : save
      mutate({ id }, { onError: () => snackbar({ description: t('favorite-failed'), position: 'top' }) })
    },
  }
}

const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: theme.Spacing8,
    paddingHorizontal: theme.Spacing16,
  },
  actions: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
  button: {
    width: theme.Size40,
    height: theme.Size40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'transparent',
  },
  cart: { backgroundColor: 'transparent' },
}))
