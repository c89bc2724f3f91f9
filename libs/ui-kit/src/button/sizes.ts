import { buttonRow } from '@kuvo/ui-primitives'
import type { UiKitTheme } from '@kuvo/ui-theme'

export type ButtonSize = 'default' | 'sm'

export const ButtonSizes = ({ size, spacing }: UiKitTheme, isSquare = false) => ({
  default: { height: size[48], paddingVertical: 0, paddingHorizontal: isSquare ? spacing[3] : spacing[6] },
  sm: { height: size[32], paddingVertical: spacing[2], paddingHorizontal: spacing[4] },
})

export const ButtonTypographySizeMap = () => ({ default: 'large', sm: 'default' }) as const

export const LoaderSizeNameMap = () => ({ default: 'sm', sm: 'xs' }) as const

export const LoaderSizeMap = () => ({ default: 24, sm: 16 }) as const

export const ContainerStyle = ({ spacing }: UiKitTheme) => buttonRow(spacing[2])
