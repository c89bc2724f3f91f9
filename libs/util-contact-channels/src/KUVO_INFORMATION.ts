import { Contacts, Installation } from '@kuvo/util-environment'

/** What the savings account's owners may read: the financing company's documents, and who supervises it. */
export const KUVO_INFORMATION = {
  accountRegulations: Installation.CF_ACCOUNT_RULES_URL,
  superintendencia: Contacts.FINANCIAL_AUTHORITY_URL,
  savingAccountRules: Installation.CF_ACCOUNT_RULES_URL,
  dataTreatment: Installation.CF_DATA_TREATMENT_URL,
  privacyPolicy: Installation.CF_PRIVACY_POLICY_URL,
  /** A PDF: Android shows none inside the app. */
  pepDetails: Installation.PEP_DETAILS_URL,
  pocketsFaqs: Installation.POCKETS_FAQS_URL || Contacts.FINANCIAL_AUTHORITY_URL,
}
