import { getToggleWithConfig, LENDING_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'

/** With what a trial works. The server's own applications bring their figures along. */
export interface AdvanceConfig {
  maxAmount?: number
  maxTenure?: number
  apr?: number
  fga?: number
}

export const advanceConfig = () =>
  getToggleWithConfig<AdvanceConfig | null>(LENDING_FEATURE_TOGGLES.CASH_ADVANCE_RELEASE, null)
