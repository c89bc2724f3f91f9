import { LogoKuvo, logoWidths, SunriseLoader } from '@kuvo/ui-icons'
import { type MorvaTheme, useTheme } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { LogoCf } from './LogoCf'

type LogoSize = 'xs' | 'sm' | 'md' | 'lg' | 'xl'

interface LogoProps extends Omit<ComponentProps<typeof LogoKuvo>, 'color' | 'width' | 'height' | 'isInverted'> {
  size?: LogoSize
  /** Any other colour than blue is the white logo. */
  color?: 'blue' | 'white'
}

const heights = ({ size }: MorvaTheme): Record<LogoSize, number> => ({
  xs: size[16],
  sm: size[24],
  md: size[32],
  lg: size[40],
  xl: size[48],
})

function createLogo(Drawing: typeof LogoKuvo, widths: Record<LogoSize, number>) {
  function Logo({ size = 'md', color = 'blue', ...rest }: LogoProps) {
    return (
      <Drawing
        accessibilityLabel="Kuvo logo"
        width={widths[size]}
        height={heights(useTheme())[size]}
        isInverted={color !== 'blue'}
        {...rest}
      />
    )
  }
  return Logo
}

const spinnerSizes: Record<LogoSize, number> = { xs: 32, sm: 48, md: 64, lg: 96, xl: 128 }

interface GifProps extends Omit<ComponentProps<typeof SunriseLoader>, 'size'> {
  size?: LogoSize
}

/** The moving logo of waiting screens. */
function Gif({ size = 'md', ...rest }: GifProps) {
  return <SunriseLoader size={spinnerSizes[size]} {...rest} />
}

export const Logo = {
  Primary: createLogo(LogoKuvo, logoWidths),
  CF: createLogo(LogoCf, { xs: 66, sm: 99, md: 132, lg: 165, xl: 198 }),
  Gif,
}
