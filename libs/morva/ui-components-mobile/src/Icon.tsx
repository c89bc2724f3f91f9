import { NamedIcon } from '@kuvo/ui-icons'
import { type ColorCategoryName, type ColorIntensityName, useTheme } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'

interface IconProps extends Omit<ComponentProps<typeof NamedIcon>, 'color'> {
  color?: ColorCategoryName
  intensity?: ColorIntensityName
}

export function Icon({ name, color = 'neutral', intensity = 'default', size = 24, ...rest }: IconProps) {
  const theme = useTheme()
  return (
    <NamedIcon
      name={name}
      size={size}
      color={theme.color.icon[color][intensity]}
      accessibilityLabel={`icon-${name}`}
      {...rest}
    />
  )
}
