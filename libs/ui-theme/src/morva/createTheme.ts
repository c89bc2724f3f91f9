/*
 * Turns a flat token record into the nested theme that components read by group. Radii, spacing
 * and sizes are picked from the tokens, text styles are computed from the shared font sizes, and
 * the colours pass through as they come. Light and dark themes therefore differ only in what their
 * callers hand in.
 */
import { fontSize, textStyleOf } from '../base/typography'
import type { MorvaTokens } from './createTokens'
import type { ThemeColors } from './themeColors'

/**
 * The colour and font tokens of the first argument aren't read here, so changing them leaves the
 * resulting theme as it was.
 */
export function createTheme(tokens: MorvaTokens, color: ThemeColors) {
  // Keys repeat the number in the token's name: Spacing16 becomes spacing[16]. Spacing ends at 56,
  // and kuvoTheme adds its own 64.
  return {
    border: {
      radius: {
        round: {
          4: tokens.BorderRadiusRound4,
          8: tokens.BorderRadiusRound8,
          12: tokens.BorderRadiusRound12,
          16: tokens.BorderRadiusRound16,
          24: tokens.BorderRadiusRound24,
          full: tokens.BorderRadiusRoundFull,
        },
      },
    },
    font: {
      display: { default: textStyleOf(fontSize.display), large: textStyleOf(fontSize.displayLarge) },
      title: {
        screen: textStyleOf(fontSize.titleScreen),
        section: textStyleOf(fontSize.titleSection),
        subsection: textStyleOf(fontSize.titleSubsection),
        group: textStyleOf(fontSize.titleGroup),
        body: textStyleOf(fontSize.titleBody),
        legal: textStyleOf(fontSize.titleCaption),
      },
      body: { default: textStyleOf(fontSize.body), large: textStyleOf(fontSize.bodyLarge) },
      legal: { default: textStyleOf(fontSize.legal) },
      interactive: { default: textStyleOf(fontSize.interaction), large: textStyleOf(fontSize.interactionLarge) },
    },
    spacing: {
      2: tokens.Spacing2,
      4: tokens.Spacing4,
      8: tokens.Spacing8,
      12: tokens.Spacing12,
      16: tokens.Spacing16,
      24: tokens.Spacing24,
      32: tokens.Spacing32,
      40: tokens.Spacing40,
      48: tokens.Spacing48,
      56: tokens.Spacing56,
    },
    size: {
      2: tokens.Size2,
      4: tokens.Size4,
      8: tokens.Size8,
      16: tokens.Size16,
      24: tokens.Size24,
      32: tokens.Size32,
      40: tokens.Size40,
      48: tokens.Size48,
      56: tokens.Size56,
      64: tokens.Size64,
      80: tokens.Size80,
    },
    color,
  }
}

/**
 * Inferred, so a key added above reaches the type by itself.
 */
export type MorvaTheme = ReturnType<typeof createTheme>
