/*
 * Draws one found store as a row of fixed height: logo, name, categories and up to two links. The
 * row decides nothing about navigation; it hands its store and index to the callbacks it was
 * given. The logo does the same as the details link and is hidden from assistive technology, so
 * that this way isn't announced twice.
 */
import { getOptimizedImageUrl, STORE_LOGOS_SIZE } from '@kuvo/feature-module-shop-front'
import { getStoreLogoUrl } from '@kuvo/shared-feature-product'
import { getScreenSize, Touchable } from '@kuvo/ui-components'
import { Avatar, Icon, IconName, Text, type TextProps } from '@kuvo/ui-kit'
import { byTouchAlone } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { type ComponentProps, memo } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { SearchStore } from './useFetchSearchStores'

/** All rows are as high, so that a long list needn't measure them. */
export const ROW_HEIGHT = 64

/**
 * Handed to all rows as one object, so its identity must hold between renders or each memoized row
 * draws again.
 */
export interface StoreSharedRef {
  enableMerchantVerified: boolean
}

interface SearchStoreItemProps {
  store: SearchStore
  index: number
  sharedRef: StoreSharedRef
  /**
   * The callbacks take the store and its index as arguments, so one function can serve the whole
   * list. An inline closure per row would defeat `memo`.
   */
  onShowDetails: (store: SearchStore, index: number) => void
  onShowProducts: (store: SearchStore, index: number) => void
}

/** One store among the results, with the ways to itself and to what it sells. */
export const SearchStoreItem = memo(function SearchStoreItem({
  store,
  index,
  sharedRef,
  onShowDetails,
  onShowProducts,
}: SearchStoreItemProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search-results.stores.item' })
  const styles = useStyles()
  const { name, logos, categories, verificationStatus, oms } = store
  // Without a logo address the storefront icon stands in its place.
  const { url } = getStoreLogoUrl(logos)
  // One seller with stock is enough. Quantities go through `Number`: "3" shows the products link,
  // while "0" or a missing quantity (NaN) doesn't. Without `oms` or sellers the value is
  // undefined, which renders nothing.
  const hasProducts = oms?.sellers?.some(({ productsQuantity }) => Number(productsQuantity) > 0)
  return (
    <View style={styles.row}>
      <Touchable aria-hidden {...byTouchAlone} onPress={() => onShowDetails(store, index)}>
        {url ? (
          <SearchStoreItemComponents.Avatar
            source={{ uri: getOptimizedImageUrl(url, STORE_LOGOS_SIZE[getScreenSize()]) }}
          />
        ) : (
          <Avatar.Icon color="neutral" icon={<Icon name="storefront" />} />
        )}
      </Touchable>
      <View style={styles.texts}>
        <View style={styles.line}>
          <SearchStoreItemComponents.Title>{name}</SearchStoreItemComponents.Title>
          {sharedRef.enableMerchantVerified && verificationStatus?.isVerified && (
            <Icon name={IconName.SealCheckFilled} size={16} color="interactive" aria-label={t('verified')} />
          )}
        </View>
        <SearchStoreItemComponents.CategoriesLabel>
          {(categories ?? [])
            .map((category) => category?.name)
            .filter(Boolean)
            .join(', ')}
        </SearchStoreItemComponents.CategoriesLabel>
        <View style={styles.line}>
          <SearchStoreItemComponents.ActionLabel
            aria-label={t('details-of', { name })}
            onPress={() => onShowDetails(store, index)}
          >
            {t('details')}
          </SearchStoreItemComponents.ActionLabel>
          {hasProducts && (
            <>
              <View style={styles.dot} />
              <SearchStoreItemComponents.ActionLabel
                aria-label={t('products-of', { name })}
                onPress={() => onShowProducts(store, index)}
              >
                {t('products')}
              </SearchStoreItemComponents.ActionLabel>
            </>
          )}
        </View>
      </View>
    </View>
  )
})

/**
 * Defined below the row that uses them, which works because they are read only at rendering, after
 * the module has run. Props are spread last, so a caller can override the defaults.
 */
export const SearchStoreItemComponents = {
  Avatar: (props: ComponentProps<typeof Avatar.Image>) => <Avatar.Image size="md" {...props} />,
  Title: (props: TextProps) => <Text.Title variant="body" numberOfLines={1} {...props} />,
  CategoriesLabel: (props: TextProps) => <Text.Legal numberOfLines={1} {...props} />,
  ActionLabel: (props: TextProps) => <Text.Interactive color="interactive" {...props} />,
}

/**
 * The row's height must stay `ROW_HEIGHT`, since the list computes its offsets from it and the
 * loading state spaces its placeholders by it. The name and the categories are held to one line
 * each to fit.
 */
const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ROW_HEIGHT,
    gap: theme.Spacing12,
    paddingHorizontal: theme.Spacing24,
  },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing4 },
  dot: { width: 3, height: 3, borderRadius: 2, backgroundColor: theme.uiKit.colors.neutral[400] },
}))
