import { usePictureFailure } from '@kuvo/ui-primitives'
import { Image as Picture, type ImageProps as PictureProps } from 'expo-image'
import type { ComponentProps } from 'react'
import { type Rounded, roundedStyle } from '../foundations/radii'
import { type ThemeProps, useTokens } from '../foundations/useTokens'
import { type FillScheme, fillStyle } from '../layout/Box'
import { Images } from './Images'

type Source = string | number | { uri?: string | null } | null

export interface ImageProps
  extends Omit<ComponentProps<typeof Picture>, 'source' | 'defaultSource' | 'placeholder'>,
    ThemeProps {
  source?: Source
  /** Shown while loading and after a failure. */
  defaultSource?: Source
  /** Takes the place of our own placeholder. */
  customPlaceHolder?: Source
  placeholderSize?: string
  /** A size name or pixels. */
  size?: string | number
  width?: number
  height?: number
  colorScheme?: FillScheme
  rounded?: Rounded
}

export function Image({
  source,
  defaultSource,
  customPlaceHolder,
  placeholderSize,
  size,
  width,
  height,
  colorScheme,
  rounded,
  theme,
  style,
  ...rest
}: ImageProps) {
  const tokens = useTokens(theme)
  const [hasFailed, reportFailure] = usePictureFailure(source)
  const substitute = defaultSource ?? customPlaceHolder ?? placeholderFor(placeholderSize, size)
  const shown = hasFailed || !isPicture(source) ? substitute : source
  const side = typeof size === 'number' ? size : size && sides.get(size)
  return (
    <Picture
      source={shown as PictureProps['source']}
      placeholder={substitute as PictureProps['placeholder']}
      placeholderContentFit="cover"
      // A row that is used again must not show its former picture.
      recyclingKey={typeof shown === 'object' ? (shown?.uri ?? null) : String(shown)}
      onError={reportFailure}
      contentFit={rest.resizeMode ? undefined : 'cover'}
      {...rest}
      style={[
        side ? { width: side, height: side } : undefined,
        width !== undefined && { width },
        height !== undefined && { height },
        fillStyle(tokens, colorScheme),
        roundedStyle(tokens, rounded),
        style,
      ]}
    />
  )
}

const sides = new Map([
  ['xs', 16],
  ['sm', 24],
  ['md', 32],
  ['lg', 64],
  ['xl', 128],
  ['xxl', 256],
])

const isPicture = (source: Source | undefined) =>
  typeof source === 'object' ? typeof source?.uri === 'string' : source !== undefined

function placeholderFor(placeholderSize = 'md', size?: string | number) {
  const pictures = new Map(Object.entries(Images.PLACEHOLDER_SIZE_IMAGES))
  return pictures.get(String(size)) ?? pictures.get(placeholderSize) ?? Images.PLACEHOLDER_SIZE_IMAGES.md
}
