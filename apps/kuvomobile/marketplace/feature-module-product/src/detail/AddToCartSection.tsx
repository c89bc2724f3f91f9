import { ampli } from '@kuvo/data-access-analytics'
import { Button, type ButtonProps } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { AddToCartAnimatedButton } from './AddToCartAnimatedButton'
import type { Product, SelectedItem } from './types'

interface AddToCartSectionProps {
  product: Product
  selectedItem: SelectedItem
  isProductAvailable: boolean
  /** The shop sells nothing at the moment. */
  isCheckoutDisabled?: boolean
  /** Something is still to be chosen: its person is told so instead. */
  onMissing?: () => void
  onAdded?: () => void
}

export function AddToCartSection({
  product,
  selectedItem,
  isProductAvailable,
  isCheckoutDisabled = false,
  onMissing,
  onAdded,
}: AddToCartSectionProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details' })
  if (!isProductAvailable) return <EmptyAddToCartButton>{t('product-unavailable.add-to-cart')}</EmptyAddToCartButton>
  if (isCheckoutDisabled) return <EmptyAddToCartButton>{t('add-to-cart')}</EmptyAddToCartButton>
  if (onMissing) return <AddToCartButton onPress={onMissing}>{t('add-to-cart')}</AddToCartButton>
  return (
    <AddToCartAnimatedButton
      product={product}
      selectedItem={selectedItem}
      handleSendEvent={() => ampli.selectAddToCart?.(factsOf(product, selectedItem))}
      onAdded={onAdded}
    />
  )
}

const AddToCartButton = (props: ButtonProps) => <Button.Primary isFullWidth {...props} />

const EmptyAddToCartButton = (props: ButtonProps) => <AddToCartButton disabled aria-disabled {...props} />

const factsOf = (product: Product, { id, price: { price, priceWithDiscount, discountPercentage } }: SelectedItem) => ({
  screenName: 'PRODUCT_DETAIL_PAGE',
  componentName: 'ADD_TO_CART_BUTTON',
  fromQuick: false,
  hasConfiguration: product.options.length > 1,
  productName: product.name,
  productId: product.id,
  productBestPrice: priceWithDiscount,
  productListPrice: price,
  productDiscountPercentage: discountPercentage ?? undefined,
  productDiscountPercentageFlag: Boolean(discountPercentage),
  productItemId: id,
  departmentName: product.category ?? undefined,
  brandName: product.brand ?? undefined,
  sellerId: product.seller?.id,
  allySlug: product.ally?.slug,
})
