import { uiKitTheme } from '../kit/uiKitTheme'
import { LightTheme } from '../morva/LightTheme'
import { KuvoV2Light } from '../morva/sets/KuvoV2Light'

/** The one record that every style reads: flat Morva tokens, the grouped keys, and the ui-kit's theme under `uiKit`. */
export const kuvoTheme = {
  ...KuvoV2Light,
  ...LightTheme,
  spacing: { ...LightTheme.spacing, 64: 64 },
  uiKit: uiKitTheme,
}

export type KuvoTheme = typeof kuvoTheme
