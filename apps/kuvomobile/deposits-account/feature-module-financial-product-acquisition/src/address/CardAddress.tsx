import { DepositAccountStepsEnum } from '@kuvo/shared-bff-util-documents'
import { useDepositsAccountNavigationContext } from '../process/ProductInformationStepperProvider'
import { AddressContent } from './AddressContent'
import { AddressProvider } from './AddressContext'
import type { AddressValues } from './addressForm'

/** Where the account's card is to go. */
export function CardAddress() {
  const { drafts } = useDepositsAccountNavigationContext()
  const residence = drafts.get(DepositAccountStepsEnum.LocalAddressCollection) as AddressValues | undefined
  return (
    <AddressProvider field="physicalCardDeliverySetup" residence={residence}>
      <AddressContent />
    </AddressProvider>
  )
}
