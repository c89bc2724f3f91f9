import { SceneHouse, ScenePlant, SceneSunrise, SceneWallet } from '@kuvo/ui-icons'

/** The pictures of the pockets, drawn like all others of the app. */
export const PocketsAssets = {
  PocketsEmptyListImage: ScenePlant,
  PocketsOnboarding1Image: SceneWallet,
  PocketsOnboarding2Image: SceneHouse,
  PocketsOnboarding3Image: SceneSunrise,
}
