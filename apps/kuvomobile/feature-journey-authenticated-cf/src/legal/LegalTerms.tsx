import { PROFILE_LIST_TYPE } from '@kuvo/feature-module-profile'
import { useHasSavings } from '@kuvo/shared-hooks'
import { hasCreditLine, type SharedState } from '@kuvo/shared-state'
import { ItemList } from '@kuvo/ui-components'
import { ComponentColorScheme } from '@kuvo/ui-components-mobile-legacy'
import { Text } from '@kuvo/ui-kit'
import { FeatureJourneyProfileCfRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { useSelector } from 'react-redux'
import { LegalTermsBase } from './LegalTermsBase'

type Row = [titleKey: string, name: string, route: string]

function useRows(rows: Row[], keyPrefix?: string) {
  const { t } = useTranslation('feature-module-profile', { keyPrefix })
  const navigation = useKuvoNavigation()
  return rows.map(([titleKey, name, route]) => ({
    title: t(titleKey),
    name,
    list: PROFILE_LIST_TYPE.LEGAL,
    onPress: () => navigation.navigate(route),
  }))
}

/** Whoever creates an account accepts them. */
const ofSignUp: Row[] = [
  ['terms-and-conditions', 'terms-and-conditions', Routes.TERMS_AND_CONDITIONS],
  ['personal-data-authorization', 'personal-data-authorization', Routes.PERSONAL_DATA_AUTHORIZATION],
  ['privacy-policy', 'privacy-policy', Routes.PRIVACY_POLICY],
]

const ofCredit: Row[] = [
  ...ofSignUp,
  ['about-kuvo', 'about-kuvo', Routes.ABOUT_KUVO],
  ['industry-and-commerce', 'super_industry_and_job', Routes.SUPER_INDUSTRY_AND_JOB],
]

/** With which of the two companies one has something: each has documents of its own. */
export function LegalTermsCFHome() {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'terms-conditions.cf-home' })
  const { hasSavings, isFailed } = useHasSavings()
  const hasCredit = useSelector(({ lending }: SharedState) => hasCreditLine(lending))
  const rows: Row[] = []
  if (hasCredit) rows.push(['options.sas', 'terms_and_conditions', Routes.SETTINGS_SAS_LEGAL_TERMS])
  // Nobody loses the way to their contracts because a question failed.
  if (hasSavings || isFailed) rows.push(['options.cf', 'personal_data_authorization', Routes.SETTINGS_CF_LEGAL_TERMS])
  return (
    <LegalTermsBase
      titleTranslationKey="terms-conditions.cf-home.title"
      subtitle="terms-conditions.cf-home.subtitle"
      items={useRows(rows, 'terms-conditions.cf-home')}
    >
      {hasSavings === false && !hasCredit && <Text.Body variant="large">{t('none')}</Text.Body>}
      {!hasCredit && <AcceptedAtSignUp />}
    </LegalTermsBase>
  )
}

function AcceptedAtSignUp() {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'terms-conditions.cf-home' })
  return (
    <>
      <Text.Title role="heading">{t('sign-up')}</Text.Title>
      <ItemList items={useRows(ofSignUp, 'terms-conditions.cf-home.sas')} variant={ComponentColorScheme.WHITE} />
    </>
  )
}

const ofSavings: Row[] = [
  ['personal-data-authorization-cf.tab-name', 'personal-data-authorization-cf', Routes.PERSONAL_DATA_AUTHORIZATION_CF],
  ['private-policy-cf.tab-name', 'privacy-policy-cf', Routes.PRIVACY_POLICY_CF],
]

export const LegalTermsCF = () => (
  <LegalTermsBase titleTranslationKey="terms-conditions.cf-home.cf.title" items={useRows(ofSavings)} />
)

export const LegalTermsSAS = () => (
  <LegalTermsBase
    titleTranslationKey="terms-conditions.cf-home.sas.title"
    items={useRows(ofCredit, 'terms-conditions.cf-home.sas')}
  />
)
