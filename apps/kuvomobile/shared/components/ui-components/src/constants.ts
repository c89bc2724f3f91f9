import { palette } from '@kuvo/ui-theme'
import { NAVBAR_TOTAL_MARGIN } from './layout/navbar'

const { neutral, brand, accent, green, red, aqua, purple } = palette

/** Clear of the floating tab bar, and of the main button on screens without one. */
export const DEFAULT_TOASTS_BOTTOM_OFFSET = NAVBAR_TOTAL_MARGIN

/** Colours by their use, where the design system has no token for it. The financing company (CF) wears the sun. */
export const TemporaryColors = {
  CFBackground: accent[100],
  CFBackgroundStronger: accent[200],
  CFBackgroundStrongest: accent[300],
  CFBackgroundWeakest: accent[50],
  CFBorderWeak: accent[200],
  CFBarChartSelectedLines: accent[500],
  CFBarChartUnselectedLines: accent[300],
  CFLastBarChartSelected: accent[400],
  CFLastBarChartUnselected: accent[200],

  ColorBackgroundBaseStronger: neutral[100],
  ColorBorderBaseWeak: neutral[200],
  ColorBackgroundInteractiveStronger: brand[950],
  ColorBackgroundSuccessDefault: green[100],
  ColorBackgroundSuccessDefault2: green[100],
  ColorTextSuccessDefault: green[700],
  ColorTextSuccessWeak: green[200],
  ColorTextNeutralWeak: neutral[400],
  ColorTextNeutralStrong: neutral[900],
  ColorIconSuccessDefault: green[700],
  ColorBorderErrorAlert: red[200],

  ColorBackgroundConfirmed: brand[700],
  ColorBackgroundShipped: purple[700],
  ColorBackgroundInTransit: aqua[700],
  ColorBackgroundDelivered: green[700],
  ColorBackgroundCanceled: red[700],
  CyanTextBrandColor: aqua[600],

  DisabledColor: neutral[400],
  OrangeBrandColor: accent[400],
  IncentivesGradient: [accent[300], accent[500]] as [string, string],
  ProductCardBorder: neutral[100],
}
