import { EducationalPage } from './education/EducationalPage'
import { ModalTermsContent } from './legal/ModalTermsContent'
import { WebView } from './legal/WebView'
import { GreetingHeader } from './main/GreetingHeader'
import { GreetingHeaderCF } from './main/GreetingHeaderCF'
import { Header } from './main/Header'
import { IncentivesBanner } from './main/IncentivesBanner'
import { MainProfileContent } from './main/MainProfileContent'
import { MyBenefits } from './main/MyBenefits'
import { ActivateNotificationsModal } from './notifications/ActivateNotificationsModal'
import { ModalNotificationsContent } from './notifications/ModalNotificationsContent'
import { ReferralsPopover } from './notifications/ReferralsPopover'

/** What the profile's pages share. */
export const ProfileComponents = {
  EducationalPage,
  GreetingHeader,
  GreetingHeaderCF,
  Header,
  IncentivesBanner,
  MainProfileContent,
  WebView,
  ModalTermsContent,
  ModalNotificationsContent,
  ReferralsPopover,
  ActivateNotificationsModal,
  MyBenefits,
}
