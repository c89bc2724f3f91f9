/*
 * Makes a screen for each legal document from one factory, with the address from
 * `useValidateLegalInfo` shown below the title.
 */
import { useTranslation } from 'react-i18next'
import type { Edge } from 'react-native-safe-area-context'
import type { LegalPage } from './addressOf'
import { useValidateLegalInfo } from './useValidateLegalInfo'
import { WebPageScreen } from './WebPageScreen'

/**
 * Call it at module level: each call makes a new component type, and a new type on each render
 * would mount the page afresh and reload it.
 */
const documentOf = (page: LegalPage, edges?: readonly Edge[]) =>
  function LegalDocument() {
    const { t } = useTranslation('feature-module-profile')
    const { uri } = useValidateLegalInfo(page, t)
    return <WebPageScreen title={t(`${page}.tab-name`)} uri={uri} showAddress edges={edges} />
  }

export const TermsAndConditions = documentOf('terms-conditions')
export const PrivacyPolicy = documentOf('private-policy', ['top'])
export const PersonalDataAuthorization = documentOf('personal-data-authorization', ['top'])
export const PrivacyPolicyCf = documentOf('private-policy-cf')
export const PersonaDataAuthorizationCf = documentOf('personal-data-authorization-cf')
