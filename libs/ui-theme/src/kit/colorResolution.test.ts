/*
 * Pins down which ui-kit colour a name and an intensity lead to, for icons and for texts, and how
 * labels are kept together.
 */
import { getTextColor, resolveColor, toNonBreakingSpaces } from './colorResolution'
import { colors, uiKitTheme } from './uiKitTheme'

// An unknown name falls back to neutral, and so must `toString`, which every object inherits; an
// unknown step gives undefined.
test.each([
  ['contrast', '900', colors.system[50]],
  ['info', 'default', colors.kuvo[800]],
  ['success', 'weak', colors.green[400]],
  ['aqua', '700', colors.aqua[700]],
  ['no-such-colour', '700', colors.neutral[700]],
  ['toString', '700', colors.neutral[700]],
  ['green', '250', undefined],
])('icons draw %s %s', (color, intensity, expected) => {
  expect(resolveColor(uiKitTheme, color, intensity)).toBe(expected)
})

// Texts go darker than icons: a weak success is 600 instead of 400, and an unknown step becomes
// 800.
test.each([
  ['contrast', 'weak', colors.system[50]],
  ['success', 'weak', colors.green[600]],
  ['neutral', 'stronger', colors.neutral[950]],
  ['no-such-colour', '700', colors.neutral[800]],
  ['green', '250', colors.green[800]],
])('texts draw %s %s', (color, intensity, expected) => {
  expect(getTextColor(color, intensity)).toBe(expected)
})

test('labels keep their words and their line breaks together', () => {
  expect(toNonBreakingSpaces('Ver más\ndetalles del pago')).toBe('Ver\u00A0más\ndetalles\u00A0del\u00A0pago')
})
