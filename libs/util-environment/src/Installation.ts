import { sandboxInstallation } from './sandbox.ts'
import { settings } from './settings.ts'

/**
 * What else differs between installations. Addresses have no closing "/"; lists are separated by commas (`listOf`).
 * - `SANDBOX_URL`: the local backend that stands in for the outside services; empty in a real installation.
 * - `CLIENT_ACCOUNT_URL`, `CLIENT_STATUS_URL`: the shop's accounts, and the check of an e-mail for one.
 * - `KUVO_TRACE_ID_HEADER`: the request header in which the backend reads the trace id.
 * - `DYNAMIC_LINK_URL`, `ONE_LINK_URL` with `ONE_LINK_TEMPLATE_ID`, `PRODUCTS_URL`: web links that open the app.
 * - `LIVE_SHOPPING_BASE_URL`, `LIVE_SHOPPING_ACCOUNT`: where the broadcasts' player comes from, and our name there.
 * - `WEB_VIEW_HOSTS`: hosts whose pages the app may show inside itself, with their subdomains.
 * - `FALLBACK_BANNER_1_URL` and `…_2_URL`: pictures of the banners shown when the engagement service gives none.
 * - `PSE_CALLBACK_URL`: where a bank's page leads back to after a payment.
 * - `FAKE_ACCOUNTS`: phone numbers to which no code is sent.
 * - `…_POLICY_URL`, `…_TERMS_URL`, `DATA_TREATMENT_URL`: the legal pages; `CF_…` are those of the financing company.
 * - `CF_ACCOUNT_RULES_URL`: the savings account's regulations; `PEP_DETAILS_URL`: a PDF on politically exposed persons.
 * - `POCKETS_FAQS_URL`: questions about pockets; the financial authority's site if empty.
 */
export const Installation = settings(
  {
    SANDBOX_URL: process.env.EXPO_PUBLIC_SANDBOX_URL,
    CLIENT_ACCOUNT_URL: process.env.EXPO_PUBLIC_CLIENT_ACCOUNT_URL,
    CLIENT_STATUS_URL: process.env.EXPO_PUBLIC_CLIENT_STATUS_URL,
    KUVO_TRACE_ID_HEADER: process.env.EXPO_PUBLIC_KUVO_TRACE_ID_HEADER,
    DYNAMIC_LINK_URL: process.env.EXPO_PUBLIC_DYNAMIC_LINK_URL,
    ONE_LINK_URL: process.env.EXPO_PUBLIC_ONE_LINK_URL,
    ONE_LINK_TEMPLATE_ID: process.env.EXPO_PUBLIC_ONE_LINK_TEMPLATE_ID,
    PRODUCTS_URL: process.env.EXPO_PUBLIC_PRODUCTS_URL,
    LIVE_SHOPPING_BASE_URL: process.env.EXPO_PUBLIC_LIVE_SHOPPING_BASE_URL,
    LIVE_SHOPPING_ACCOUNT: process.env.EXPO_PUBLIC_LIVE_SHOPPING_ACCOUNT,
    WOMPI_TERMS_URL: process.env.EXPO_PUBLIC_WOMPI_TERMS_URL,
    WEB_VIEW_HOSTS: process.env.EXPO_PUBLIC_WEB_VIEW_HOSTS,
    STATIC_IMAGES_URL: process.env.EXPO_PUBLIC_STATIC_IMAGES_URL,
    FALLBACK_BANNER_1_URL: process.env.EXPO_PUBLIC_FALLBACK_BANNER_1_URL,
    FALLBACK_BANNER_2_URL: process.env.EXPO_PUBLIC_FALLBACK_BANNER_2_URL,
    DATA_TREATMENT_URL: process.env.EXPO_PUBLIC_DATA_TREATMENT_URL,
    PRIVACY_POLICY_URL: process.env.EXPO_PUBLIC_PRIVACY_POLICY_URL,
    KUVO_TERMS_URL: process.env.EXPO_PUBLIC_KUVO_TERMS_URL,
    RATES_AND_FEES_URL: process.env.EXPO_PUBLIC_RATES_AND_FEES_URL,
    REPAYMENT_TERMS_URL: process.env.EXPO_PUBLIC_REPAYMENT_TERMS_URL,
    PSE_CALLBACK_URL: process.env.EXPO_PUBLIC_PSE_CALLBACK_URL,
    CHALLENGES_TERMS_URL: process.env.EXPO_PUBLIC_CHALLENGES_TERMS_URL,
    PAY_IN_APP_TERMS_URL: process.env.EXPO_PUBLIC_PAY_IN_APP_TERMS_URL,
    ZELVO_TERMS_URL: process.env.EXPO_PUBLIC_ZELVO_TERMS_URL,
    CF_TERMS_URL: process.env.EXPO_PUBLIC_CF_TERMS_URL,
    CF_PRIVACY_POLICY_URL: process.env.EXPO_PUBLIC_CF_PRIVACY_POLICY_URL,
    CF_DATA_TREATMENT_URL: process.env.EXPO_PUBLIC_CF_DATA_TREATMENT_URL,
    CF_ACCOUNT_RULES_URL: process.env.EXPO_PUBLIC_CF_ACCOUNT_RULES_URL,
    PEP_DETAILS_URL: process.env.EXPO_PUBLIC_PEP_DETAILS_URL,
    POCKETS_FAQS_URL: process.env.EXPO_PUBLIC_POCKETS_FAQS_URL,
    FAKE_ACCOUNTS: process.env.EXPO_PUBLIC_FAKE_ACCOUNTS,
  },
  sandboxInstallation,
)
