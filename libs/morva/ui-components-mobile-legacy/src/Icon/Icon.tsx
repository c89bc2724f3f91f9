import { NamedIcon } from '@kuvo/ui-icons'
import type { MorvaTokens } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { type ThemeProps, useTokens } from '../foundations/useTokens'
import type { IconColor, IconSize } from './vocabulary'

export interface IconProps extends Omit<ComponentProps<typeof NamedIcon>, 'size' | 'color'>, ThemeProps {
  size?: IconSize
  /** Pills also draw their icons in the colour of their text. */
  color?: IconColor | (`ColorText${string}` & keyof MorvaTokens)
}

export const iconSize = (tokens: MorvaTokens, size: IconSize) =>
  ({ xs: tokens.Size16, sm: tokens.Size24, md: tokens.Size32, lg: tokens.Size40 })[size]

export function Icon({ size = 'md', color = 'ColorIconBaseDefault', theme, ...rest }: IconProps) {
  const tokens = useTokens(theme)
  return <NamedIcon size={iconSize(tokens, size)} color={tokens[color]} {...rest} />
}
