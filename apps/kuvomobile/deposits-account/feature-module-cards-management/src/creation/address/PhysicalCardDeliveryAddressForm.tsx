import type { ComponentType } from 'react'
import { Confirmation } from './Confirmation'
import { Filling } from './Filling'
import {
  PhysicalCardDeliveryAddressFormProvider,
  type ScreenState,
  usePhysicalCardDeliveryAddressFormContext,
} from './PhysicalCardDeliveryAddressFormContext'
import { Selection } from './Selection'

const UIStates: Record<ScreenState, ComponentType> = { Filling, Selection, Confirmation }

/** Another address: written, looked up among the real ones, and confirmed. */
export const PhysicalCardDeliveryAddressForm = () => (
  <PhysicalCardDeliveryAddressFormProvider>
    <PhysicalCardDeliveryAddressFormContent />
  </PhysicalCardDeliveryAddressFormProvider>
)

function PhysicalCardDeliveryAddressFormContent() {
  const State = UIStates[usePhysicalCardDeliveryAddressFormContext().state]
  return <State />
}
