import { HeaderBar, HeaderMiddle, HeaderSide } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'

type BoxProps = ComponentProps<typeof HeaderBar>

interface HeaderRootProps extends BoxProps {
  background?: 'none' | 'default' | 'subtle' | 'strong'
}

function Root({ background = 'none', style, ...rest }: HeaderRootProps) {
  const styles = useStyles()
  return <HeaderBar {...rest} style={[styles.root, styles[background], style]} />
}

function SideContent({ style, ...rest }: BoxProps) {
  return <HeaderSide {...rest} style={[useStyles().side, style]} />
}

const useStyles = makeStyles(({ uiKit: { colors } }) => ({
  root: { height: 64, overflow: 'hidden' },
  side: { width: 40, height: 40 },
  none: {},
  default: { backgroundColor: colors.neutral[50] },
  subtle: { backgroundColor: colors.neutral[100] },
  strong: { backgroundColor: colors.neutral[200] },
}))

export const Header = { Root, LeftContent: SideContent, MainContent: HeaderMiddle, RightContent: SideContent }
