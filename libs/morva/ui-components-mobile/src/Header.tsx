import { HeaderBar, HeaderMiddle, HeaderSide, useTheme } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { Button, type ButtonProps } from './Button/Button'

interface RootProps extends ComponentProps<typeof HeaderBar> {
  background?: 'none' | 'weak'
}

function Root({ background = 'none', style, ...rest }: RootProps) {
  const theme = useTheme()
  const backgroundColor = background === 'weak' ? theme.color.background.neutral.weak : 'transparent'
  return <HeaderBar {...rest} style={[{ backgroundColor }, style]} />
}

/** An icon alone; a label is not shown. */
function NavButton({ isSquare = true, size = 'md', children: _label, ...rest }: ButtonProps) {
  return <Button.Tertiary isSquare={isSquare} size={size} {...rest} />
}

export const Header = {
  Root,
  LeftContent: HeaderSide,
  MainContent: HeaderMiddle,
  RightContent: HeaderSide,
  NavButton,
}
