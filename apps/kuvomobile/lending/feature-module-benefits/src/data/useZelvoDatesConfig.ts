import { LENDING_FEATURE_TOGGLES, useDynamicToggleWithConfig } from '@kuvo/data-access-feature-toggle'

interface ZelvoDates {
  challengeExpirationDate: string | null
  benefitExpirationDate: string | null
}

const defaultValue: ZelvoDates = { challengeExpirationDate: null, benefitExpirationDate: null }

export const useZelvoDatesConfig = () =>
  useDynamicToggleWithConfig({ toggleName: LENDING_FEATURE_TOGGLES.ZELVO_DATES_CONFIG, defaultValue })
