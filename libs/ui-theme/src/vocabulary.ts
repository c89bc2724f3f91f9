/**
 * Maps each colour category and intensity name to itself, and derives the type of allowed names
 * from the keys, so the two can't drift apart.
 */
export const ColorCategoryNames = {
  neutral: 'neutral',
  contrast: 'contrast',
  interactive: 'interactive',
  danger: 'danger',
  success: 'success',
  warning: 'warning',
  info: 'info',
} as const

export type ColorCategoryName = keyof typeof ColorCategoryNames

export const ColorIntensityNames = {
  default: 'default',
  strong: 'strong',
  stronger: 'stronger',
  weak: 'weak',
  weaker: 'weaker',
  weakest: 'weakest',
} as const

export type ColorIntensityName = keyof typeof ColorIntensityNames
