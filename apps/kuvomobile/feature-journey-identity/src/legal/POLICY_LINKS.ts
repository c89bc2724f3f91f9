import { Installation } from '@kuvo/util-environment'

/** The company’s legal pages. */
export const POLICY_LINKS = {
  dataTreatment: Installation.DATA_TREATMENT_URL,
  privacyPolicy: Installation.PRIVACY_POLICY_URL,
  kuvoTermsLinks: Installation.KUVO_TERMS_URL,
  cfTermsAndConditions: Installation.CF_TERMS_URL,
  cfPrivacyPolicy: Installation.CF_PRIVACY_POLICY_URL,
}
