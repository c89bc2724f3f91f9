import { ComingSoonScreen } from './ComingSoonScreen'
import { Main } from './main/Main'
import { SettingsCF } from './main/SettingsCF'

/** Each is evaluated when it is first opened. */
export const ProfileScreens = {
  get Main() {
    return Main
  },
  get AboutKuvo() {
    return ComingSoonScreen
  },
  get Chat() {
    return ComingSoonScreen
  },
  get CommunicationPreferences() {
    return ComingSoonScreen
  },
  get CommunicationPreferencesCF() {
    return ComingSoonScreen
  },
  get FrequentQuestions() {
    return ComingSoonScreen
  },
  get PrivacyPolicy() {
    return ComingSoonScreen
  },
  get SuperIndustryAndCommerce() {
    return ComingSoonScreen
  },
  get TermsAndConditions() {
    return ComingSoonScreen
  },
  get SettingsCF() {
    return SettingsCF
  },
  get Referrals() {
    return ComingSoonScreen
  },
  get ConfirmationChat() {
    return ComingSoonScreen
  },
  get PersonalDataAuthorization() {
    return ComingSoonScreen
  },
  get PrivacyPolicyCf() {
    return ComingSoonScreen
  },
  get PersonaDataAuthorizationCf() {
    return ComingSoonScreen
  },
  get SecurityAndPrivacy() {
    return ComingSoonScreen
  },
  get SecurityAndPrivacyCf() {
    return ComingSoonScreen
  },
}
