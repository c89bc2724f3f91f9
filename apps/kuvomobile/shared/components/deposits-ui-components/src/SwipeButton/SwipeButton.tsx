/*
 * Builds four looks of one button that confirms when its thumb is dragged along the track. While
 * loading it is a plain busy box. Otherwise a slider takes over, whose gesture, lock and thumb
 * position come from `useSwipe`. That position, from 0 to 1, both moves the thumb and fades the
 * label, and the measured width turns it into pixels. A swipe and the ways without one end in the
 * same `confirm`, so they share one lock.
 */
import { Interactive, Loader } from '@kuvo/ui-components-mobile'
import { SilentIcons } from '@kuvo/ui-kit'
import { type ColorCategoryName, type ColorIntensityName, makeStyles, useTheme, withAlpha } from '@kuvo/ui-theme'
import type { ComponentProps, ReactNode } from 'react'
import { View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { confirmWithoutSwipe } from './confirmWithoutSwipe'
import { ButtonSizes, ButtonTypographySizeMap, LoaderSizeMap, type SwipeButtonSize } from './sizes'
import { useSwipe } from './useSwipe'

interface SwipeButtonProps extends Omit<ComponentProps<typeof View>, 'children'> {
  /** What the swipe does: “Desliza y envía $ 250.000”. */
  children?: ReactNode
  /** More on the track, in the label's letters. */
  trackChildren?: ReactNode
  thumbIcon?: ReactNode
  size?: SwipeButtonSize
  isLoading?: boolean
  disabled?: boolean
  isFullWidth?: boolean
  /** Called once for each swipe. While a promise of it is open there is no other. */
  onSwipe?: () => unknown
}

/**
 * A colour's name and strength. Fills and thumbs look it up among the theme's backgrounds, while
 * labels and the loader pass the two parts on as text colours.
 */
type Tone = [color: ColorCategoryName, intensity: ColorIntensityName]

interface Look {
  testID: string
  fill: Tone
  disabled: Tone
  /**
   * Wins over the disabled tone when a button is both.
   */
  loading: Tone
  label: Tone
  thumb: Tone
  hasLight?: boolean
}

/**
 * Call it once for each look, outside of any render: a component type made anew on every render
 * would remount the slider and lose its lock and thumb position.
 */
function createSwipeButton({ testID: usualTestID, ...look }: Look) {
  return function SwipeButton({
    children,
    trackChildren,
    thumbIcon,
    size = 'md',
    isLoading = false,
    disabled = false,
    isFullWidth = false,
    onSwipe,
    testID = usualTestID,
    style,
    ...rest
  }: SwipeButtonProps) {
    const theme = useTheme()
    const styles = useStyles()
    const colorOf = ([color, intensity]: Tone) => theme.color.background[color][intensity]
    const fill = colorOf(isLoading ? look.loading : disabled ? look.disabled : look.fill)
    const { height } = ButtonSizes(theme)[size]
    // The caller's style comes last, so it can override the height and the fill.
    const box = [styles.button, isFullWidth && styles.fullWidth, { height, backgroundColor: fill }, style]
    const [labelColor, labelIntensity] = disabled ? disabledLabel : look.label
    const letters = { variant: ButtonTypographySizeMap()[size], color: labelColor, intensity: labelIntensity }
    // Leaving here unmounts the slider, and with it go its lock and thumb position. The loader
    // keeps the look's label colour even when the button is disabled.
    if (isLoading)
      return (
        <View {...rest} accessible role="button" aria-busy aria-disabled testID={testID} style={box}>
          <Loader color={look.label[0]} intensity={look.label[1]} size={LoaderSizeMap()[size]} />
        </View>
      )
    // At a height of 48 the thumb is 56 wide and 40 high, which leaves 4 above and below. It ends
    // at 4 + 56 = 60, and the first beam starts 12 further on, at 48 + 24 = 72.
    return (
      <Slider
        {...rest}
        testID={testID}
        disabled={disabled}
        onSwipe={onSwipe}
        thumb={
          <View
            style={[
              styles.thumb,
              { width: height + 8, height: height - 2 * inset },
              { backgroundColor: disabled ? theme.color.background.neutral.stronger : colorOf(look.thumb) },
            ]}
          >
            {thumbIcon}
          </View>
        }
        thumbWidth={height + 8}
        light={!disabled && look.hasLight && <Beams left={height + 24} />}
        style={box}
      >
        <Interactive {...letters} numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
          {children}
        </Interactive>
        {trackChildren && <Interactive {...letters}>{trackChildren}</Interactive>}
      </Slider>
    )
  }
}

interface SliderProps extends ComponentProps<typeof View> {
  disabled: boolean
  onSwipe?: () => unknown
  thumb: ReactNode
  /**
   * Must match the width of `thumb`, which isn't measured: the thumb's way and the label's start
   * are both reckoned from it.
   */
  thumbWidth: number
  light: ReactNode
}

/** A new one stands there after each loading, with its thumb at the start. */
function Slider({ disabled, onSwipe, thumb, thumbWidth, light, children, testID, ...rest }: SliderProps) {
  const styles = useStyles()
  // `room` is 0 until the first layout, and until then a drag moves nothing.
  const { gesture, place, room, setRoom, confirm } = useSwipe({ testID, disabled, onSwipe })
  // Half way along a room of 300 the thumb stands 150 from its start.
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: place.get() * room }] }))
  // The label is gone just as the thumb arrives: at 0.9 of the way a tenth of it is left.
  const fading = useAnimatedStyle(() => ({ opacity: 1 - place.get() }))
  // The test ID and `onLayout` follow the spread props, so a caller can't displace the measuring
  // that the swipe depends on. A track of 364 with a thumb of 56 leaves 364 - 56 - 8 = 300 to go.
  return (
    <View
      accessible
      role="button"
      aria-disabled={disabled}
      focusable={!disabled}
      {...confirmWithoutSwipe(confirm)}
      {...rest}
      testID={testID}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width - thumbWidth - 2 * inset)}
    >
      <SilentIcons value>
        {light}
        <Animated.View style={[styles.track, { paddingLeft: thumbWidth + 4 * inset }, fading]}>
          {children}
        </Animated.View>
        <GestureDetector gesture={gesture}>
          <Animated.View style={[styles.handle, moved]}>{thumb}</Animated.View>
        </GestureDetector>
      </SilentIcons>
    </View>
  )
}

/** Light falls on the track and points the way. */
function Beams({ left }: { left: number }) {
  const styles = useStyles()
  // Each beam is fainter than the one before and 36 further right: 72, 108 and 144 at the middle
  // size. The opacities differ, so they can serve as keys.
  return [0.12, 0.08, 0.04].map((opacity, index) => (
    <View
      key={opacity}
      style={[styles.beam, { left: left + index * 36, backgroundColor: withAlpha('#FFFFFF', opacity) }]}
    />
  ))
}

/** Between the thumb and the track's edge. */
const inset = 4

/**
 * Replaces the label tone of every look when the button is disabled.
 */
const disabledLabel: Tone = ['neutral', 'weak']

/**
 * Without a border the measured width is just the space in which the thumb is placed. The handle
 * lies outside the flow, so the track pads its left side to keep the label clear of it. Hidden
 * overflow cuts the slanted beams at the rounded corners.
 */
const useStyles = makeStyles(({ border, spacing }) => ({
  button: {
    maxWidth: '100%',
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    padding: 0,
    borderWidth: 0,
    borderRadius: border.radius.round[12],
  },
  fullWidth: { width: '100%' },
  track: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[8],
    paddingRight: spacing[16],
  },
  label: { flexShrink: 1, textAlign: 'center' },
  handle: { position: 'absolute', left: inset, top: inset },
  thumb: { alignItems: 'center', justifyContent: 'center', borderRadius: border.radius.round[8] },
  beam: { position: 'absolute', top: 0, bottom: 0, width: 20, transform: [{ skewX: '-24deg' }] },
}))

/** Confirms what moves money: by a swipe, by a keyboard's Enter, or by a screen reader's double tap. */
export const SwipeButton = {
  Primary: createSwipeButton({
    testID: 'swipe-button-primary',
    fill: ['interactive', 'default'],
    disabled: ['neutral', 'strong'],
    loading: ['interactive', 'stronger'],
    label: ['contrast', 'strong'],
    thumb: ['interactive', 'stronger'],
    hasLight: true,
  }),
  Secondary: createSwipeButton({
    testID: 'swipe-button-secondary',
    fill: ['interactive', 'weaker'],
    disabled: ['neutral', 'strong'],
    loading: ['interactive', 'weak'],
    label: ['interactive', 'default'],
    thumb: ['interactive', 'default'],
  }),
  Tertiary: createSwipeButton({
    testID: 'swipe-button-tertiary',
    fill: ['neutral', 'strong'],
    disabled: ['neutral', 'strong'],
    loading: ['neutral', 'stronger'],
    label: ['interactive', 'default'],
    thumb: ['interactive', 'default'],
  }),
  Ghost: createSwipeButton({
    testID: 'swipe-button-ghost',
    fill: ['neutral', 'weakest'],
    disabled: ['neutral', 'weakest'],
    loading: ['interactive', 'weaker'],
    label: ['interactive', 'default'],
    thumb: ['interactive', 'default'],
  }),
}
