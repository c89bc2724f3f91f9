import { FogafinLogo, ScreenStatus } from '@kuvo/deposits-ui-components'
import { NavMenuButton } from './components/NavMenuButton'

/** Each is evaluated at its first use. */
export const CashOutModuleComponents = {
  get FogafinLogo() {
    return FogafinLogo
  },
  get NavMenuButton() {
    return NavMenuButton
  },
  get ScreenStatus() {
    return ScreenStatus
  },
}
