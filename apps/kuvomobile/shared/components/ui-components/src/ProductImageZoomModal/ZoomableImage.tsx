import { Image, type ImageProps } from 'expo-image'
import { type ComponentProps, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { fitContainer, ResumableZoom } from 'react-native-zoom-toolkit'

/** A picture as large as the screen lets it be, without its empty margins: a zoomed picture stops at its own edges. */
export function FittedImage({ source, accessibilityLabel }: Pick<ImageProps, 'source' | 'accessibilityLabel'>) {
  const window = useWindowDimensions()
  const [ratio, setRatio] = useState(1)
  return (
    <Image
      source={source}
      accessibilityLabel={accessibilityLabel}
      contentFit="contain"
      onLoad={({ source: { width, height } }) => setRatio(width / height || 1)}
      style={fitContainer(ratio, window)}
    />
  )
}

interface ZoomableImageProps
  extends Pick<ImageProps, 'source' | 'accessibilityLabel'>,
    Omit<ComponentProps<typeof ResumableZoom>, 'children'> {}

/** One picture to look at closely: pinch, drag, or tap twice. */
export function ZoomableImage({ source, accessibilityLabel, ...rest }: ZoomableImageProps) {
  return (
    <ResumableZoom {...rest}>
      <FittedImage source={source} accessibilityLabel={accessibilityLabel} />
    </ResumableZoom>
  )
}
