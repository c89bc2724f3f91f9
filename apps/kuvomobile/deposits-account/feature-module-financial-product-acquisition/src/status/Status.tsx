import { useDepositsAccountNavigationContext } from '../process/ProductInformationStepperProvider'
import { Loading } from './Loading'
import { ScreenStatus } from './ScreenStatus'

/** How the opening stands, as long as no step asks for anything. */
export function Status() {
  const { processStatus } = useDepositsAccountNavigationContext()
  const Screen = ScreenStatus[processStatus?.status.toLowerCase() ?? ''] ?? Loading
  return <Screen />
}
