/*
 * Holds the measures of a button for each `ButtonSize`; `satisfies` stops the build when a size
 * lacks an entry.
 */
import { buttonRow } from '@kuvo/ui-primitives'
import type { MorvaTheme } from '@kuvo/ui-theme'

export type ButtonSize = 'default' | 'sm' | 'md' | 'lg'

/**
 * Heights are minimums, so a button can grow with its label. `isSquare` halves the sides and
 * changes nothing else: 24 becomes 12 for 'default', 16 becomes 8 for the others.
 */
export function ButtonSizes({ size, spacing }: Pick<MorvaTheme, 'size' | 'spacing'>, isSquare = false) {
  const compact = { paddingVertical: 0, paddingHorizontal: spacing[isSquare ? 8 : 16] }
  return {
    default: { minHeight: size[48], paddingVertical: 0, paddingHorizontal: spacing[isSquare ? 12 : 24] },
    sm: { minHeight: size[32], ...compact },
    md: { minHeight: size[40], ...compact },
    lg: { minHeight: size[56], ...compact },
  } satisfies Record<ButtonSize, object>
}

export const ButtonTypographySizeMap = {
  default: 'large',
  sm: 'default',
  md: 'large',
  lg: 'large',
} satisfies Record<ButtonSize, 'default' | 'large'>

export const LoaderSizeMap = { default: 24, sm: 16, md: 24, lg: 24 } satisfies Record<ButtonSize, number>

export const ContainerStyle = ({ spacing }: Pick<MorvaTheme, 'spacing'>) => buttonRow(spacing[8])
