import { sandboxContacts } from './sandbox.ts'
import { settings } from './settings.ts'

/**
 * How people reach the company, and who it is.
 * - `SUPPORT_WHATSAPP`, `…_CF`: digits with the country's code; `SUPPORT_PHONE`, `SUPPORT_WHATSAPP_FURTHER`: the same with a "+".
 * - `WHATSAPP_WEB_URL`: the chat's web page, without a closing "/".
 * - `OMBUDSMAN_…`: the financial consumer's ombudsman, as shown.
 */
export const Contacts = settings(
  {
    WHATSAPP_WEB_URL: process.env.EXPO_PUBLIC_WHATSAPP_WEB_URL,
    SUPPORT_WHATSAPP: process.env.EXPO_PUBLIC_SUPPORT_WHATSAPP,
    SUPPORT_WHATSAPP_CF: process.env.EXPO_PUBLIC_SUPPORT_WHATSAPP_CF,
    SUPPORT_WHATSAPP_FURTHER: process.env.EXPO_PUBLIC_SUPPORT_WHATSAPP_FURTHER,
    SUPPORT_PHONE: process.env.EXPO_PUBLIC_SUPPORT_PHONE,
    SUPPORT_EMAIL: process.env.EXPO_PUBLIC_SUPPORT_EMAIL,
    SUPPORT_EMAIL_CF: process.env.EXPO_PUBLIC_SUPPORT_EMAIL_CF,
    CONSUMER_AUTHORITY_URL: process.env.EXPO_PUBLIC_CONSUMER_AUTHORITY_URL,
    FINANCIAL_AUTHORITY_URL: process.env.EXPO_PUBLIC_FINANCIAL_AUTHORITY_URL,
    INSTAGRAM_URL: process.env.EXPO_PUBLIC_INSTAGRAM_URL,
    FACEBOOK_URL: process.env.EXPO_PUBLIC_FACEBOOK_URL,
    LINKEDIN_URL: process.env.EXPO_PUBLIC_LINKEDIN_URL,
    PUBLIC_DOMAIN: process.env.EXPO_PUBLIC_PUBLIC_DOMAIN,
    LEGAL_NAME: process.env.EXPO_PUBLIC_LEGAL_NAME,
    LEGAL_TAX_ID: process.env.EXPO_PUBLIC_LEGAL_TAX_ID,
    LEGAL_ADDRESS: process.env.EXPO_PUBLIC_LEGAL_ADDRESS,
    OMBUDSMAN_PRINCIPAL: process.env.EXPO_PUBLIC_OMBUDSMAN_PRINCIPAL,
    OMBUDSMAN_DEPUTY: process.env.EXPO_PUBLIC_OMBUDSMAN_DEPUTY,
    OMBUDSMAN_ADDRESS: process.env.EXPO_PUBLIC_OMBUDSMAN_ADDRESS,
    OMBUDSMAN_PHONE: process.env.EXPO_PUBLIC_OMBUDSMAN_PHONE,
    OMBUDSMAN_EMAIL: process.env.EXPO_PUBLIC_OMBUDSMAN_EMAIL,
    OMBUDSMAN_WEBSITE: process.env.EXPO_PUBLIC_OMBUDSMAN_WEBSITE,
  },
  sandboxContacts,
)
