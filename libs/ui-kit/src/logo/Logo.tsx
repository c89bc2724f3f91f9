import { LogoAvatar, type LogoDrawingProps, LogoKuvo, LogoSymbol, logoWidths } from '@kuvo/ui-icons'
import { type UiKitTheme, useTheme } from '@kuvo/ui-theme'
import type { ComponentType, ReactElement } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

export const logoSizes = ['xs', 'sm', 'md', 'lg', 'xl'] as const
export type LogoSize = (typeof logoSizes)[number]

export const logoHeightStyles = ({ size }: UiKitTheme): Record<LogoSize, { height: number }> => ({
  xs: { height: size[16] },
  sm: { height: size[24] },
  md: { height: size[32] },
  lg: { height: size[40] },
  xl: { height: size[48] },
})

export interface LogoProps {
  size?: LogoSize
  /** White, for brand blue and dark grounds. */
  invert?: boolean
  /** A merchant's logo, joined to ours by a line. */
  merchantLogo?: ReactElement | null
  testID?: string
  style?: StyleProp<ViewStyle>
  accessibilityLabel?: string
}

function logoWith(Drawing: ComponentType<LogoDrawingProps>, isWide = false) {
  function Logo({
    size = 'md',
    invert = false,
    merchantLogo,
    testID,
    style,
    accessibilityLabel = 'Kuvo logo',
  }: LogoProps) {
    const { uiKit } = useTheme()
    const { height } = logoHeightStyles(uiKit)[size]
    const width = isWide ? logoWidths[size] : height
    const brand = (
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={accessibilityLabel}
        testID={testID}
        style={[{ width, height }, style]}
      >
        <Drawing width="100%" height="100%" isInverted={invert} />
      </View>
    )
    if (!merchantLogo) return brand
    return (
      <View testID={testID && `${testID}-co-branding`} style={[styles.row, { gap: uiKit.size[20] }]}>
        <View testID={testID && `${testID}-merchant`}>{merchantLogo}</View>
        <View style={{ width: 1, height, backgroundColor: uiKit.colors.neutral[invert ? 700 : 200] }} />
        {brand}
      </View>
    )
  }
  return Logo
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } })

export const Logo = {
  Primary: logoWith(LogoKuvo, true),
  Shorthand: logoWith(LogoSymbol),
  Avatar: logoWith(LogoAvatar),
}
