/*
 * Gives each button size its height from the theme, and the text variant and loader size that go
 * with it.
 */
import type { MorvaTheme } from '@kuvo/ui-theme'

export type SwipeButtonSize = 'sm' | 'md' | 'lg'

export const ButtonSizes = ({ size }: Pick<MorvaTheme, 'size'>) => ({
  sm: { height: size[32] },
  md: { height: size[48] },
  lg: { height: size[56] },
})

export const ButtonTypographySizeMap = () => ({ sm: 'default', md: 'large', lg: 'large' }) as const

export const LoaderSizeMap = () => ({ sm: 16, md: 24, lg: 24 }) as const
