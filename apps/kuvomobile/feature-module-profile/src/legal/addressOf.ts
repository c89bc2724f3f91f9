/*
 * Gives the address of a legal document or of the questions. Documents have theirs in
 * `Installation`, whereas the questions' path comes from the translations.
 */
import { Envs, Installation } from '@kuvo/util-environment'
import type { TFunction } from 'i18next'

export type LegalPage =
  | 'terms-conditions'
  | 'private-policy'
  | 'personal-data-authorization'
  | 'private-policy-cf'
  | 'personal-data-authorization-cf'

export type ProfileT = TFunction<'feature-module-profile'>

/** Whoever signs up accepts these: what they read later has the same address. */
const accepted: Record<LegalPage, string> = {
  'terms-conditions': Installation.KUVO_TERMS_URL,
  'private-policy': Installation.PRIVACY_POLICY_URL,
  'personal-data-authorization': Installation.DATA_TREATMENT_URL,
  'private-policy-cf': Installation.CF_PRIVACY_POLICY_URL,
  'personal-data-authorization-cf': Installation.CF_DATA_TREATMENT_URL,
}

/**
 * Domain and path are joined without a separator, so the translated path has to start with a
 * slash, as `/preguntas-frecuentes` does.
 */
export const addressOf = (page: LegalPage | 'faq', t: ProfileT) =>
  page === 'faq' ? Envs.KUVO_DOMAIN + t('faq.url') : accepted[page]
