import { SunriseLoader } from '@kuvo/ui-icons'
import { resolveColor, type UiKitColor, type UiKitIntensity, type UiKitTheme, useTheme } from '@kuvo/ui-theme'
import type { ViewProps } from 'react-native'

export const LoaderSizes = ['xs', 'sm', 'md', 'lg'] as const
export type LoaderSize = (typeof LoaderSizes)[number]

export const LoaderSizeToPx = { xs: 16, sm: 24, md: 40, lg: 64 } as const satisfies Record<LoaderSize, number>

export const LoaderSizeToStrokeWidth = { xs: 1.6, sm: 2.2, md: 3.4, lg: 5 } as const satisfies Record<
  LoaderSize,
  number
>

export function getLoaderColor(
  theme: Pick<UiKitTheme, 'colors'>,
  onDark?: boolean,
  color?: UiKitColor,
  intensity?: UiKitIntensity,
) {
  const chosen = color && intensity && resolveColor(theme, color, intensity)
  return chosen || (onDark ? theme.colors.neutral[50] : theme.colors.kuvo[700])
}

export interface LoaderProps extends ViewProps {
  size?: LoaderSize
  /** Counts only together with `intensity`. */
  color?: UiKitColor
  intensity?: UiKitIntensity
  /** On a dark or brand fill. */
  onDark?: boolean
}

export function Loader({ size = 'md', color, intensity, onDark, ...rest }: LoaderProps) {
  return (
    <SunriseLoader
      size={LoaderSizeToPx[size]}
      strokeWidth={LoaderSizeToStrokeWidth[size]}
      color={getLoaderColor(useTheme().uiKit, onDark, color, intensity)}
      {...rest}
    />
  )
}
