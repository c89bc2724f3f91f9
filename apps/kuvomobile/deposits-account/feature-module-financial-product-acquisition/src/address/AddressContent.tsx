import { useAddressContext } from './AddressContext'
import { AddressScreenState } from './addressForm'
import { Completion } from './Completion'
import { Confirmation } from './Confirmation'
import { Verification } from './Verification'

const views = {
  [AddressScreenState.COMPLETION]: Completion,
  [AddressScreenState.VERIFICATION]: Verification,
  [AddressScreenState.CONFIRMATION]: Confirmation,
}

export function AddressContent() {
  const View = views[useAddressContext().data.state]
  return <View />
}
