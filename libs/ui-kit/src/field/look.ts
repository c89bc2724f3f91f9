import type { UiKitTheme } from '@kuvo/ui-theme'

export type FieldState = 'active' | 'focused' | 'success' | 'warning' | 'error' | 'disabled' | 'readOnly'

export function getFieldColors({ colors }: Pick<UiKitTheme, 'colors'>, state: FieldState) {
  const { green, kuvo, neutral, red, yellow } = colors
  return {
    active: { backgroundColor: neutral[50], borderColor: neutral[300] },
    focused: { backgroundColor: neutral[50], borderColor: kuvo[700] },
    success: { backgroundColor: green[50], borderColor: green[700] },
    warning: { backgroundColor: yellow[50], borderColor: yellow[700] },
    error: { backgroundColor: red[50], borderColor: red[700] },
    disabled: { backgroundColor: neutral[100], borderColor: neutral[300] },
    readOnly: { backgroundColor: neutral[100], borderColor: neutral[300] },
  }[state]
}

export const getPlaceholderColor = ({ colors }: Pick<UiKitTheme, 'colors'>) => colors.neutral[400]

/** A soft ring in the colour of the field's state, while a person is in it. */
export function getFieldRing({ colors }: Pick<UiKitTheme, 'colors'>, state: FieldState) {
  const palette = { success: colors.green, warning: colors.yellow, error: colors.red }[state as string] ?? colors.kuvo
  return { boxShadow: `0 0 0 4px ${palette[100]}` }
}

const glyphs: Partial<Record<FieldState, { color: string; intensity: string }>> = {
  success: { color: 'green', intensity: '700' },
  warning: { color: 'yellow', intensity: '700' },
  error: { color: 'red', intensity: '700' },
}

/** Icons that only mark the field take the colour of its state. */
export const getGlyphInk = (state: FieldState) => glyphs[state] ?? { color: 'neutral', intensity: '600' }
