/*
 * Draws the season's card and shrinks it while the page scrolls past. `useHeroBanner` turns the
 * season into texts, gradient, countdown and press handler. The scroll offset and the banner's top
 * make one number, `collapse`, from which both the card's height and the fading of its details
 * follow. The place around the card keeps its full height, so nothing below moves while the card
 * shrinks.
 */
import { MarketplaceModuleComponents } from '@kuvo/feature-module-marketplace'
import { StopsGradient } from '@kuvo/ui-banners'
import { Touchable } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { useWindowDimensions, View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle, useDerivedValue } from 'react-native-reanimated'
import { type SeasonalHero, useHeroBanner } from './useHeroBanner'

const HERO_HEIGHT = 172
/** On narrower phones the words need the whole width. */
const PICTURE_FROM = 360
/** So far below the top of the page the banner begins to collapse, and so high it stays. */
export const LIMIT_COLLAPSE_BANNER = 64
/**
 * The title and the countdown have to fit in this height, as they don't fade.
 */
export const COLLAPSED_BANNER_HEIGHT = 100

/**
 * These 72 points are both the height that the card loses and the scroll distance over which it
 * loses them. The card stands at the bottom of its place, so its top edge sinks there as fast as
 * the page rises, and on the screen it seems to stand still.
 */
const RANGE = HERO_HEIGHT - COLLAPSED_BANNER_HEIGHT

interface HeroBannerProps extends SeasonalHero {
  /** How far the page around it is scrolled. */
  scrollY?: SharedValue<number>
  /** Where it begins on that page. */
  top?: SharedValue<number>
}

/** The shop's season. While it leaves the page at the top, its title and what is left of it stay in sight. */
export function HeroBanner({ scrollY, top, ...season }: HeroBannerProps) {
  const styles = useStyles()
  const banner = useHeroBanner(season)
  /** From 0, whole, to 1, collapsed. */
  const collapse = useDerivedValue(() => {
    // Without both values there is nothing to measure against, and the banner stays whole.
    if (!scrollY || !top) return 0
    // With a top of 600 the collapse begins at an offset of 536. At 572, 36 points are past, which
    // gives 0.5 and a height of 136; from 608 on it is 1 and the height 100.
    const past = scrollY.get() - (top.get() - LIMIT_COLLAPSE_BANNER)
    // The clamp keeps the height between 100 and 172 however far the page goes, and turns the
    // negative infinity of an unmeasured top into 0.
    return Math.min(Math.max(past / RANGE, 0), 1)
  })
  const card = useAnimatedStyle(() => ({ height: HERO_HEIGHT - collapse.get() * RANGE }))
  // The subtitle and the picture share this fade, and are gone just when the card reaches its
  // least height.
  const details = useAnimatedStyle(() => ({ opacity: 1 - collapse.get() }))
  const color = banner.bannerTextColor ? { color: banner.bannerTextColor } : undefined
  // A width of exactly 360 still has the picture; at 359 it isn't rendered, and the texts take the
  // row.
  const hasRoomForPicture = useWindowDimensions().width >= PICTURE_FROM
  const image = hasRoomForPicture ? season.style?.background?.image : undefined
  return (
    <View style={styles.place}>
      <Animated.View style={[styles.card, card]}>
        {banner.gradientColorStops && (
          <StopsGradient
            nativeID={banner.gradientId}
            gradientColorStops={banner.gradientColorStops}
            gradientCoordinates={banner.gradientCoordinates}
          />
        )}
        <Touchable onPress={banner.onBannerPress} style={styles.content}>
          <View style={styles.top}>
            {banner.shouldShowBannerInformation && (
              <View style={styles.texts}>
                <Text.Title variant="section" numberOfLines={1} style={[styles.title, color]}>
                  {banner.bannerTitle}
                </Text.Title>
                <Animated.View style={details}>
                  <Text.Body variant="large" numberOfLines={2} style={color}>
                    {banner.bannerSubTitle}
                  </Text.Body>
                </Animated.View>
              </View>
            )}
            {image ? (
              <Animated.View style={details}>
                <Image alt="" source={{ uri: image }} contentFit="contain" style={styles.picture} />
              </Animated.View>
            ) : null}
          </View>
          {banner.countdownProps && <Countdown {...banner.countdownProps} />}
        </Touchable>
      </Animated.View>
    </View>
  )
}

/**
 * The title is drawn here; the end date, the style and `onExpiring` go on to the timer untouched.
 * The props' type is taken from the hook's return, so the two can't drift apart.
 */
function Countdown({ title, ...timer }: NonNullable<ReturnType<typeof useHeroBanner>['countdownProps']>) {
  const styles = useStyles()
  return (
    <View style={styles.countdown}>
      <Text.Legal style={timer.style?.titleColor ? { color: timer.style.titleColor } : undefined}>{title}</Text.Legal>
      <MarketplaceModuleComponents.CountdownTimer {...timer} />
    </View>
  )
}

/**
 * `flex-end` in `place` is what holds the card to the bottom while it shrinks. `top` takes the
 * room that the countdown leaves and cuts off what no longer fits, so the countdown stays whole in
 * the collapsed card.
 */
const useStyles = makeStyles((theme) => ({
  place: { height: HERO_HEIGHT, justifyContent: 'flex-end', marginHorizontal: theme.Spacing24 },
  card: { borderRadius: 24, overflow: 'hidden', backgroundColor: theme.uiKit.colors.orange[100] },
  content: { flex: 1, padding: theme.Spacing16 },
  top: { flex: 1, flexDirection: 'row', gap: theme.Spacing8, overflow: 'hidden' },
  texts: { flex: 1, gap: theme.Spacing4 },
  // A browser would make room at its cost.
  title: { flexShrink: 0 },
  countdown: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
  picture: {
    width: 96,
    height: 96,
    borderTopLeftRadius: 48,
    borderTopRightRadius: 48,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
  },
}))
