import { AddressContent } from './AddressContent'
import { AddressProvider } from './AddressContext'

/** Where somebody lives. */
export const Address = () => (
  <AddressProvider field="localAddressCollection">
    <AddressContent />
  </AddressProvider>
)
