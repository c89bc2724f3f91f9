import { Text } from '@kuvo/ui-kit'
import { colors, makeStyles, withAlpha } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ValuePropSlide } from '../config/ValuePropCarouselConfig'
import { PICTURE_RATIO, type PictureProps } from '../images/CAROUSEL_LOCAL_IMAGES'
import { colorOf } from './buildColorInterpolationRanges'

const NARROW = 350
/** On a slide narrower than this the drawing’s ground is too low for all the words. */
const SMALL = 375
/** Only the main line has room then, and of a drawing there would be no more than its foot. */
const LOW = 240
/** Up to here, and on a narrow slide, the slogan would stand on the drawing. */
const CROWDED = 320
/** What the words stand on without the drawing’s hills. */
const ground = [withAlpha(colors.kuvo[950], 0), colors.kuvo[950]] as const

interface CarouselSlideProps {
  item: ValuePropSlide
  /** The address of a picture, or a drawing that came with the app. */
  imageSource?: string | ComponentType<PictureProps>
  width: number
  height: number
}

/** A picture with its promise at the foot, which is dark so that the words can be read on any picture. */
export function CarouselSlide({ item, imageSource: Picture, width, height }: CarouselSlideProps) {
  const styles = useStyles()
  return (
    <View style={[styles.slide, { width, height }]}>
      {typeof Picture === 'string' && (
        <Image source={Picture} accessibilityLabel="" contentFit="contain" style={StyleSheet.absoluteFill} />
      )}
      {typeof Picture === 'function' && height > LOW && (
        <>
          <View style={styles.drawing}>
            <Picture width={width} />
          </View>
          {height < width * PICTURE_RATIO && (
            <LinearGradient colors={[colorOf(item), withAlpha(colorOf(item), 0)]} style={styles.mist} />
          )}
        </>
      )}
      {height <= LOW && <LinearGradient colors={ground} locations={[0, 0.25]} style={StyleSheet.absoluteFill} />}
      <LinearGradient
        colors={['rgba(0,0,0,0.00)', 'rgba(0,0,0,0.90)']}
        locations={[0.5431, 0.9531]}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.copy, width < SMALL && styles.lowered]}>
        {(height <= LOW || (height > CROWDED && width >= NARROW)) && (
          <Text.Title variant="body" intensity="50" numberOfLines={2}>
            {item.headline}
          </Text.Title>
        )}
        <Text.Display variant="large" intensity="50" numberOfLines={2} style={width < NARROW && styles.narrow}>
          {item.subheadline}
        </Text.Display>
        {height > LOW && (
          <Text.Body variant="large" intensity="200" numberOfLines={3}>
            {item.text}
          </Text.Body>
        )}
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  slide: { overflow: 'hidden' },
  drawing: { position: 'absolute', bottom: 0 },
  // Where the slide is lower than the drawing, its sky would end in a hard edge.
  mist: { position: 'absolute', top: 0, left: 0, right: 0, height: 64 },
  narrow: { fontSize: 24, lineHeight: 28 },
  copy: {
    position: 'absolute',
    bottom: theme.Spacing32,
    left: 0,
    right: 0,
    gap: theme.Spacing8,
    paddingHorizontal: theme.Spacing16,
    paddingBottom: theme.Spacing32,
  },
  lowered: { paddingBottom: theme.Spacing16 },
}))
