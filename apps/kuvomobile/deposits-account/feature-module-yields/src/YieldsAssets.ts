import { ScenePlant, SceneSunrise, SceneWallet } from '@kuvo/ui-icons'

/** The pictures of the earnings, drawn like all others of the app. */
export const YieldsAssets = {
  CoinsBackgroundImage: ScenePlant,
  GrayCoinsImage: SceneWallet,
  BarChart: SceneSunrise,
}
