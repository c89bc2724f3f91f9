/*
 * Offers the profile's pages as getters on one object, which ProfileNavigator reads one at a time.
 * A getter touches its import only when the property is read, whereas a plain property would touch
 * it while the object is being built. Copying the object with a spread, or walking its values,
 * would read every page at once.
 */
import { AboutKuvo } from './about/AboutKuvo'
import { CommunicationPreferences } from './communications/CommunicationPreferences'
import { CommunicationPreferencesCF } from './communications/CommunicationPreferencesCF'
import { Chat } from './contact/Chat'
import { ConfirmationChat } from './contact/ConfirmationChat'
import {
  PersonaDataAuthorizationCf,
  PersonalDataAuthorization,
  PrivacyPolicy,
  PrivacyPolicyCf,
  TermsAndConditions,
} from './legal/documents'
import { FrequentQuestions } from './legal/FrequentQuestions'
import { SuperIndustryAndCommerce } from './legal/SuperIndustryAndCommerce'
import { Main } from './main/Main'
import { SettingsCF } from './main/SettingsCF'
import { Referrals } from './referrals/Referrals'
import { SecurityAndPrivacy, SecurityAndPrivacyCf } from './security/SecurityAndPrivacy'

/** Each is evaluated when it is first opened. */
export const ProfileScreens = {
  // ProfileNavigator doesn't take its first page from here: each journey passes that in as `Main`.
  get Main() {
    return Main
  },
  get AboutKuvo() {
    return AboutKuvo
  },
  get Chat() {
    return Chat
  },
  get CommunicationPreferences() {
    return CommunicationPreferences
  },
  get CommunicationPreferencesCF() {
    return CommunicationPreferencesCF
  },
  get FrequentQuestions() {
    return FrequentQuestions
  },
  get PrivacyPolicy() {
    return PrivacyPolicy
  },
  get SuperIndustryAndCommerce() {
    return SuperIndustryAndCommerce
  },
  get TermsAndConditions() {
    return TermsAndConditions
  },
  // Not in the navigator's shared table, so a journey that wants it as a page has to supply it.
  get SettingsCF() {
    return SettingsCF
  },
  get Referrals() {
    return Referrals
  },
  get ConfirmationChat() {
    return ConfirmationChat
  },
  get PersonalDataAuthorization() {
    return PersonalDataAuthorization
  },
  get PrivacyPolicyCf() {
    return PrivacyPolicyCf
  },
  // The key has to stay spelled like this, since ProfileNavigator looks it up by the same name.
  get PersonaDataAuthorizationCf() {
    return PersonaDataAuthorizationCf
  },
  get SecurityAndPrivacy() {
    return SecurityAndPrivacy
  },
  get SecurityAndPrivacyCf() {
    return SecurityAndPrivacyCf
  },
}
