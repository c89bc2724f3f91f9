import { SunriseLoader } from '@kuvo/ui-icons'
import { type ColorCategoryName, type ColorIntensityName, useTheme } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'

interface LoaderProps extends Omit<ComponentProps<typeof SunriseLoader>, 'color'> {
  color?: ColorCategoryName
  intensity?: ColorIntensityName
}

export function Loader({ color = 'interactive', intensity = 'default', size = 24, ...rest }: LoaderProps) {
  const ink = useTheme().color.icon[color][intensity]
  return <SunriseLoader size={size} color={ink} {...rest} />
}
