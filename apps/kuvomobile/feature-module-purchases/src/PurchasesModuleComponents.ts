/*
 * Offers the components of purchases through one object whose properties are getters. An import is
 * touched when its property is read, not when this object is built, so a bundler that inlines
 * imports, as Metro can, may load each module that late. Spreading or destructuring the whole
 * object runs the getters at once and loses that.
 */
import { ChatEntryPoint } from './chat/ChatEntryPoint'
import { CardProduct } from './components/CardProduct'
import { CourierDetails } from './components/CourierDetails'
import { DeliveryDetails } from './components/DeliveryDetails'
import { OrderCard } from './components/OrderCard'
import { PackageOrderStatusCard } from './components/orderStatus'
import { PackageImageGrid } from './components/PackageImageGrid'
import { PackageSellerCard } from './components/PackageSellerCard'
import { PaymentDetails } from './components/PaymentDetails'
import { PurchaseCard } from './components/PurchaseCard'
import { PurchasePackageItem } from './components/PurchasePackageItem'
import { PurchaseShipmentCard } from './components/PurchaseShipmentCard'
import { PackageDeliveryCard, PackageItemsCard } from './components/packageCards'
import { PurchasePackageStatus } from './components/packageStatus'
import { DebtInfoIcon, DebtModal, PurchasePaymentDetails } from './components/payment'
import { ShippingTracking } from './components/ShippingTracking'
import { TagShipping } from './components/TagShipping'

/** Each is read where it is first drawn. */
export const PurchasesModuleComponents = {
  // A getter without a setter: the property can be read but not replaced by assignment.
  get CardProduct() {
    return CardProduct
  },
  get ChatEntryPoint() {
    return ChatEntryPoint
  },
  get CourierDetails() {
    return CourierDetails
  },
  get DebtInfoIcon() {
    return DebtInfoIcon
  },
  get DebtModal() {
    return DebtModal
  },
  get DeliveryDetails() {
    return DeliveryDetails
  },
  get OrderCard() {
    return OrderCard
  },
  get PackageDeliveryCard() {
    return PackageDeliveryCard
  },
  get PackageImageGrid() {
    return PackageImageGrid
  },
  get PackageItemsCard() {
    return PackageItemsCard
  },
  // About an order's status, from orderStatus; PurchasePackageStatus below comes from
  // packageStatus and is another component.
  get PackageOrderStatusCard() {
    return PackageOrderStatusCard
  },
  get PackageSellerCard() {
    return PackageSellerCard
  },
  get PaymentDetails() {
    return PaymentDetails
  },
  get PurchaseCard() {
    return PurchaseCard
  },
  get PurchasePackageItem() {
    return PurchasePackageItem
  },
  get PurchasePackageStatus() {
    return PurchasePackageStatus
  },
  // Not the same as PaymentDetails above: this one comes from the payment folder, beside DebtModal
  // and DebtInfoIcon.
  get PurchasePaymentDetails() {
    return PurchasePaymentDetails
  },
  get PurchaseShipmentCard() {
    return PurchaseShipmentCard
  },
  get ShippingTracking() {
    return ShippingTracking
  },
  get TagShipping() {
    return TagShipping
  },
}
