import { CheckoutIntentCheckerBottomSheet } from './CheckoutIntentCheckerBottomSheet'
import { useCheckoutIntent } from './useCheckoutIntent'

export function WaitingPurchase() {
  const { bottomSheetRef, ...intent } = useCheckoutIntent()
  return <CheckoutIntentCheckerBottomSheet ref={bottomSheetRef} {...intent} />
}
