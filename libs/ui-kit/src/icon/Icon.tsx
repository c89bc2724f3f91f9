import { type IconDrawingProps, type IconName, NamedIcon } from '@kuvo/ui-icons'
import { resolveColor, type UiKitColor, type UiKitIntensity, useTheme } from '@kuvo/ui-theme'

export interface IconProps {
  /** A name that we don't have draws nothing. */
  name: IconName | (string & {})
  color?: UiKitColor
  intensity?: UiKitIntensity
  size?: number
  /** A colour as it stands, in place of `color` and `intensity`. */
  rawColor?: string
  style?: IconDrawingProps['style']
}

export function Icon({ name, color = 'neutral', intensity = 'default', size = 24, rawColor, style }: IconProps) {
  const { uiKit } = useTheme()
  return (
    <NamedIcon
      name={name}
      testID={`icon-${name}`}
      accessibilityLabel={`icon-${name}`}
      size={size}
      color={rawColor ?? resolveColor(uiKit, color, intensity)}
      style={style}
    />
  )
}
