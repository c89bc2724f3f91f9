import { type ColorCategoryName, type ColorIntensityName, makeStyles, useTheme } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'

export type AvatarSize = 'xs' | 'sm' | 'md' | 'lg'

export interface FrameProps extends ComponentProps<typeof View> {
  size?: AvatarSize
  color?: ColorCategoryName
  intensity?: ColorIntensityName
  /** The one shape there is: corners so round that they meet. */
  appearance?: 'square'
  borderSize?: number
}

export const iconSizes = { xs: 16, sm: 24, md: 24, lg: 32 } satisfies Record<AvatarSize, number>

export function Frame({
  size = 'md',
  color = 'interactive',
  intensity = 'weak',
  appearance: _appearance,
  borderSize = 1,
  style,
  ...rest
}: FrameProps) {
  const styles = useStyles()
  const { background, stroke } = useTheme().color
  // A weak frame is a tint that the icon stands out from; the weak background is made for pressed surfaces.
  const fill = intensity === 'weak' ? stroke[color].weakest : background[color][intensity]
  return (
    <View
      {...rest}
      style={[
        styles.frame,
        styles[size],
        { borderWidth: borderSize, borderColor: stroke[color].weaker, backgroundColor: fill },
        style,
      ]}
    />
  )
}

const useStyles = makeStyles(({ size, border: { radius } }) => ({
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', borderRadius: radius.round.full },
  xs: { width: size[32], height: size[32] },
  sm: { width: size[40], height: size[40] },
  md: { width: size[48], height: size[48] },
  lg: { width: size[64], height: size[64] },
}))
