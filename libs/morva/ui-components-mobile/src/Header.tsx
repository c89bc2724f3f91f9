import { HeaderBar, HeaderMiddle, HeaderSide } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { Button, type ButtonProps } from './Button/Button'

interface RootProps extends ComponentProps<typeof HeaderBar> {
  background?: 'none' | 'weak'
}

function Root({ background = 'none', style, ...rest }: RootProps) {
  const styles = useStyles()
  return <HeaderBar {...rest} style={[background === 'weak' && styles.weak, style]} />
}

const useStyles = makeStyles(({ color }) => ({ weak: { backgroundColor: color.background.neutral.weak } }))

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
