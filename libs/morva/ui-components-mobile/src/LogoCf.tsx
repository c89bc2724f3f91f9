import { LogoKuvo } from '@kuvo/ui-icons'
import { palette, surface } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { G, Path, Svg } from 'react-native-svg'

/** The company's logo with the financing company's letters beside it. */
export function LogoCf({ isInverted = false, ...rest }: ComponentProps<typeof LogoKuvo>) {
  return (
    <Svg viewBox="0 0 290 52" fill="none" {...rest}>
      <LogoKuvo isInverted={isInverted} width={187} height={52} />
      <G stroke={isInverted ? surface.white : palette.brand[700]} strokeWidth="10" strokeLinejoin="round">
        <Path d="M238.5 23.5a13.5 13.5 0 1 0 0 19" />
        <Path d="M262 50V19a13 13 0 0 1 13-13h6M250 24h28" />
      </G>
    </Svg>
  )
}
