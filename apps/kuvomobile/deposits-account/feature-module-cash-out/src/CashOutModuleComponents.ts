import { FogafinLogo, ScreenStatus } from '@kuvo/deposits-ui-components'
import { DocumentTypeSelect } from './ach/DocumentTypeSelect'
import {
  PseOtpNotificationCard,
  PsePaymentNotificationCard,
  ThreeDsOtpNotificationCard,
} from './approvals/notificationCards'
import { NavMenuButton } from './components/NavMenuButton'

/** Each is evaluated at its first use. */
export const CashOutModuleComponents = {
  get DocumentTypeSelect() {
    return DocumentTypeSelect
  },
  get FogafinLogo() {
    return FogafinLogo
  },
  get NavMenuButton() {
    return NavMenuButton
  },
  get ScreenStatus() {
    return ScreenStatus
  },
  get PsePaymentNotificationCard() {
    return PsePaymentNotificationCard
  },
  get PseOtpNotificationCard() {
    return PseOtpNotificationCard
  },
  get ThreeDsOtpNotificationCard() {
    return ThreeDsOtpNotificationCard
  },
}
