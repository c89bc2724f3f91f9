import { type IconDrawingProps, type IconName, NamedIcon } from '@kuvo/ui-icons'
import { resolveColor, type UiKitColor, type UiKitIntensity, useTheme } from '@kuvo/ui-theme'
import { use } from 'react'
import { SilentIcons } from './SilentIcons'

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
  const isSilent = use(SilentIcons)
  return (
    <NamedIcon
      name={name}
      testID={`icon-${name}`}
      accessibilityLabel={isSilent ? undefined : `icon-${name}`}
      size={size}
      color={rawColor ?? resolveColor(uiKit, color, intensity)}
      style={style}
    />
  )
}
