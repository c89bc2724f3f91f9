import { KuvoV2Light, type MorvaTokens, useProvidedTheme } from '@kuvo/ui-theme'

export interface ThemeProps {
  /** Counts only outside of a theme provider. */
  theme?: MorvaTokens
}

/** The surrounding provider's tokens win over a component's own. */
export const useTokens = (own?: MorvaTokens, standard = KuvoV2Light): MorvaTokens =>
  useProvidedTheme() ?? own ?? standard
