import { ActivateNotificationsModal } from './notifications/ActivateNotificationsModal'
import { EducationalPage } from './education/EducationalPage'
import { GreetingHeader } from './main/GreetingHeader'
import { GreetingHeaderCF } from './main/GreetingHeaderCF'
import { Header } from './main/Header'
import { IncentivesBanner } from './main/IncentivesBanner'
import { MainProfileContent } from './main/MainProfileContent'
import { ModalNotificationsContent } from './notifications/ModalNotificationsContent'
import { ModalTermsContent } from './legal/ModalTermsContent'
import { MyBenefits } from './main/MyBenefits'
import { ReferralsPopover } from './notifications/ReferralsPopover'
import { WebView } from './legal/WebView'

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
