import { KuvoV2Light } from '@kuvo/ui-theme'

interface StatusBarSetting {
  background: string
  color: 'light-content' | 'dark-content'
  transparent?: true
}

const light = (background: string): StatusBarSetting => ({ background, color: 'light-content' })
const dark = (background: string): StatusBarSetting => ({ background, color: 'dark-content' })
const through: StatusBarSetting = { background: 'transparent', color: 'dark-content', transparent: true }

/** Android's status bar over each top route; `isPurchasesPlain` is true where purchases have no blue header. */
export function STATUS_BAR_ANDROID_COLOR(isPurchasesPlain: boolean): Record<string, StatusBarSetting | undefined> {
  const { ColorBackgroundPrimaryDefault, ColorBackgroundPrimaryStrong, ColorBackgroundBaseStronger } = KuvoV2Light
  return {
    FEATURE_JOURNEY_IDENTITY: light(ColorBackgroundPrimaryDefault),
    FEATURE_JOURNEY_GUEST_HOME: light(ColorBackgroundPrimaryStrong),
    FEATURE_JOURNEY_GUEST_TAB_NAVIGATOR: light(ColorBackgroundPrimaryDefault),
    FEATURE_JOURNEY_GUEST_CREDITS: light(ColorBackgroundPrimaryDefault),
    FEATURE_MODULE_PURCHASES: dark(isPurchasesPlain ? ColorBackgroundBaseStronger : ColorBackgroundPrimaryDefault),
    FEATURE_MODULE_PROFILE_MAIN: dark(ColorBackgroundBaseStronger),
    FEATURE_MODULE_MARKETPLACE_MAIN: through,
    FEATURE_JOURNEY_AUTHENTICATED_CREDITS: dark(ColorBackgroundBaseStronger),
    FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU: through,
    FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS: dark(ColorBackgroundBaseStronger),
  }
}
