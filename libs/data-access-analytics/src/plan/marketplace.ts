/*
 * Declares the events of search, filters, products, sellers, favourites, cart and sharing. The
 * product shapes above the map are combined per event, so a change to one of them alters the
 * signature of each event built on it. Fields typed `unknown` accept a value of whatever shape,
 * and the compiler won't notice when that shape changes.
 */
import { event } from './event'

/**
 * Only the id and the name are required; the rest is left out when the caller's screen doesn't
 * have it.
 */
type Product = {
  allySlug?: string
  brandName?: string
  departmentName?: string
  productId: string
  productItemId?: string
  productName: string
  productDiscountPercentage?: number
  productDiscountPercentageFlag?: boolean
  sellerId?: string
}

/**
 * Kept apart from `Product` because adding to the cart reports its prices under other names,
 * `productBestPrice` and `productListPrice`.
 */
type PricedProduct = Product & { productFullPrice?: number; productPriceWithDiscount?: number }

/**
 * Not built on `Product`: a share needs the screen but carries no product name.
 */
type SharedProduct = {
  screenName: string
  productId: string
  departmentName?: string
  allySlug?: string
  categoryName?: string
}

/**
 * Used both by the results and by the product chosen from them, so the two events name a context
 * search alike.
 */
type ContextSearch = { useContextSearch?: boolean; contextSearchName?: string }

export const marketplaceEvents = {
  viewSearchResults: event<
    ContextSearch & {
      /**
       * The one required field, so a search without results is still reported explicitly.
       */
      isEmpty: boolean
      allySlugList?: string[]
      componentName?: string
      productNameList?: string[]
      searchedWord?: string
      isPreFiltered?: boolean
      appliedFilters?: unknown
      freeShippingShown?: boolean
      freeShippingStatus?: unknown
    }
  >(),
  selectFilter: event<{
    screenName: string
    filtersEntryPoint?: string
    componentName?: string
    isPreFiltered?: boolean
    appliedFilters?: unknown
  }>(),
  selectApplyFilters: event<{
    /** JSON text. */
    filteredValue: string
    screenName: string
    appliedFilters?: unknown
    valBrand?: unknown
    valSeller?: unknown
    valCategoryLevel?: unknown
    categoryLeafName?: string
    categoryPath?: string
    /**
     * Price bounds are numbers, unlike the other `val` fields, whose shape is left open.
     */
    valPriceMin?: number
    valPriceMax?: number
    applyFilterSource?: string
    sortBy?: string
    resultCount?: number
  }>(),
  selectClearFilter: event(),
  selectSearchTerm: event<{ componentName: string; searchTerm: string }>(),
  selectSortCondition: event<{ componentName: string; sortBy: string }>(),
  /** `position` counts from 1. */
  selectFilterList: event<{ screenName: string; componentName?: string; position: number }>(),
  selectProduct: event<
    PricedProduct &
      ContextSearch & {
        filteredValue?: string
        sortBy?: string
        position?: number
        componentName?: string
        collectionPosition?: number
        categoryName?: string
        screenName?: string
      }
  >(),
  selectSeller: event<{
    /**
     * No field is required here, so the plan's method can even be called without an argument.
     */
    sellerId?: string
    allySlug?: string
    categoryName?: string
    collectionPosition?: number
    componentName?: string
    isMarketplaceSeller?: boolean
    isShopPayingMerchant?: boolean
    position?: number
    screenName?: string
    productName?: string
  }>(),
  /** Search results say the price as it is shown. */
  selectFavoriteItems: event<
    Omit<PricedProduct, 'productPriceWithDiscount'> & { productPriceWithDiscount?: number | string }
  >(),
  selectAddToCart: event<
    Product & {
      /**
       * Required here, though optional when a product is merely selected.
       */
      screenName: string
      componentName: string
      fromQuick: boolean
      hasConfiguration?: boolean
      productBestPrice?: number
      productListPrice?: number
    }
  >(),
  selectShareProduct: event<SharedProduct>(),
  selectContinueShareProduct: event<SharedProduct>(),
}
