/**
 * Holds the shared words for schemes, sizes, variants and states, each as a constant object with a
 * type of the same name. Where keys and values differ, the type is made of the values, so plain
 * strings such as `'primary'` fit.
 */
export const ComponentColorScheme = {
  NEUTRAL: 'neutral',
  NEUTRAL_STRONG: 'neutral_strong',
  PRIMARY: 'primary',
  SUBTLE: 'subtle',
  WHITE: 'white',
  WARNING: 'warning',
  DANGER: 'danger',
} as const
export type ComponentColorScheme = (typeof ComponentColorScheme)[keyof typeof ComponentColorScheme]

export const ComponentSize = { XS: 'xs', SM: 'sm', MD: 'md', LG: 'lg' } as const
export type ComponentSize = (typeof ComponentSize)[keyof typeof ComponentSize]

export const ComponentStyleVariant = {
  FILLED: 'filled',
  SUBTLE: 'subtle',
  GHOST: 'ghost',
  OUTLINE: 'outline',
} as const
export type ComponentStyleVariant = (typeof ComponentStyleVariant)[keyof typeof ComponentStyleVariant]

/**
 * Keys and values are equal here, so `keyof` gives the values too; the toggle's colour table is
 * indexed by these words.
 */
export const ComponentBehavior = { DEFAULT: 'DEFAULT', PRESSED: 'PRESSED', DISABLED: 'DISABLED' } as const
export type ComponentBehavior = keyof typeof ComponentBehavior

export const ComponentToggleState = { SELECTED: 'SELECTED', UNSELECTED: 'UNSELECTED' } as const
export type ComponentToggleState = keyof typeof ComponentToggleState
