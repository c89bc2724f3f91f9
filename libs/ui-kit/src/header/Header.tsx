import { type UiKitTheme, useTheme } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'

type ViewProps = ComponentProps<typeof View>

export interface HeaderRootProps extends ViewProps {
  background?: 'none' | 'default' | 'subtle' | 'strong'
}

function fillOf({ colors }: UiKitTheme, background: HeaderRootProps['background']) {
  if (background === 'default') return colors.neutral[50]
  if (background === 'subtle') return colors.neutral[100]
  return background === 'strong' ? colors.neutral[200] : 'transparent'
}

function Root({ background = 'none', style, ...rest }: HeaderRootProps) {
  const { uiKit } = useTheme()
  const { spacing } = uiKit
  const box = {
    gap: spacing[2],
    paddingHorizontal: spacing[4],
    paddingVertical: spacing[3],
    backgroundColor: fillOf(uiKit, background),
  }
  return <View {...rest} style={[styles.root, box, style]} />
}

const SideContent = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.side, style]} />
const MainContent = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.main, style]} />

const centered = { alignItems: 'center', justifyContent: 'center' } as const

const styles = StyleSheet.create({
  root: { ...centered, flexDirection: 'row', height: 64, overflow: 'hidden' },
  side: { ...centered, width: 40, height: 40 },
  main: { ...centered, flex: 1, minHeight: 40 },
})

export const Header = { Root, LeftContent: SideContent, MainContent, RightContent: SideContent }
