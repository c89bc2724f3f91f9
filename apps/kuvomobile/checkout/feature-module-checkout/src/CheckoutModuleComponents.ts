import {
  GradientBoxSkeleton,
  IncentivesBanner,
  IncentivesBannerContainer,
  IncentivesModal,
} from '@kuvo/shared-feature-benefits'
import { Alert } from './components/Alert'
import { CartAddress, CartAddressContainer } from './components/CartAddress'
import { CartAddressNew } from './components/CartAddressNew'
import { CartListGroupCard } from './components/CartListGroupCard'
import { DropdownModal } from './components/DropdownModal'
import { FreeShipping } from './components/FreeShipping'
import { IncentivesManager } from './components/IncentivesManager'
import {
  CartAlertsContainer,
  ExceededAvailableStockPopover,
  PriceChangeDismissableAlert,
  PriceChangedPopover,
  PriceChangeTooltip,
} from './components/PriceNotices'
import { ProductItem } from './components/ProductItem'
import { ErrorState } from './feedback/ErrorState'
import { ErrorToast } from './feedback/ErrorToast'
import { InfoToast } from './feedback/InfoToast'
import { LoadingOverlay } from './feedback/LoadingOverlay'
import { AddressRadioCard } from './screens/addresses/list/AddressRadioCard'
import { CartBottomBarNew } from './screens/cart-summary/CartBottomBarNew'
import { CartSummarySheet } from './screens/cart-summary/CartSummarySheet'
import { PurchaseSummaryBottomSheet } from './screens/purchase-summary/totals/PurchaseSummaryBottomSheet'
import { PurchaseSummaryContainer } from './screens/purchase-summary/totals/PurchaseSummaryContainer'

/** The checkout's pieces, for other features. */
export const CheckoutModuleComponents = {
  AddressRadioCard,
  Alert,
  CartAddress,
  CartAddressContainer,
  CartAddressNew,
  CartBottomBarNew,
  CartSummarySheet,
  PriceChangeDismissableAlert,
  PriceChangeTooltip,
  CartAlertsContainer,
  CartListGroupCard,
  DropdownModal,
  ErrorState,
  ErrorToast,
  GradientBoxSkeleton,
  IncentivesBanner,
  IncentivesBannerContainer,
  IncentivesManager,
  IncentivesModal,
  InfoToast,
  LoadingOverlay,
  ProductItem,
  PurchaseSummaryBottomSheet,
  PurchaseSummaryContainer,
  PriceChangedPopover,
  ExceededAvailableStockPopover,
  FreeShipping,
}
