/*
 * Draws a two-state control: a switch with a sliding knob when it has no children, a labelled
 * choice otherwise. It holds no selection of its own; a press reports the opposite of
 * `isSelected`, and the look changes once the caller passes the new value back. Colours are looked
 * up by variant, scheme, selection and behaviour as token names, which become real colours through
 * the current theme. A labelled toggle also narrows the padding on the side where an icon stands.
 */
import { pressBySpace, TouchArea } from '@kuvo/ui-primitives'
import { type ColorTokens, elevation, type MorvaTokens, motion, stylesByTheme, useReducedMotion } from '@kuvo/ui-theme'
import type { ComponentProps, ReactNode } from 'react'
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { type Rounded, roundedStyle } from '../foundations/radii'
import { type ThemeProps, useTokens } from '../foundations/useTokens'
import type { ComponentBehavior, ComponentToggleState } from '../foundations/vocabulary'
import { TextOr } from '../Typography/TextOr'
import { useIconPosition } from './useIconPosition'

/**
 * Holds token names, not colours, so one table serves all themes. Without a `background` the
 * control is see-through.
 */
interface Colors {
  background?: keyof ColorTokens
  border: keyof ColorTokens
}

type States = Record<ComponentToggleState, Record<ComponentBehavior, Colors>>

/**
 * Paints the border in the fill's colour: the outline vanishes, but its width still counts, so
 * filled and outlined toggles measure the same.
 */
const solid = (background: keyof ColorTokens): Colors => ({ background, border: background })
/**
 * Shared by selected and unselected, so a disabled switch tells its state by the knob's place
 * alone.
 */
const unavailable = solid('ColorBackgroundBaseStronger')

/**
 * `satisfies` checks that no state is missing while keeping the exact keys, from which the
 * `variant` prop takes its type.
 */
const looks = {
  filled: {
    primary: {
      SELECTED: {
        DEFAULT: solid('ColorBackgroundPrimaryDefault'),
        PRESSED: solid('ColorBackgroundPrimaryStrongest'),
        DISABLED: unavailable,
      },
      UNSELECTED: {
        DEFAULT: solid('ColorBackgroundBaseStrongest'),
        PRESSED: solid('ColorBorderBaseStrong'),
        DISABLED: unavailable,
      },
    },
  },
  outline: {
    primary: {
      SELECTED: {
        DEFAULT: { background: 'ColorBackgroundPrimaryWeaker', border: 'ColorBorderPrimaryDefault' },
        PRESSED: { background: 'ColorBackgroundPrimaryWeak', border: 'ColorBorderPrimaryStrong' },
        DISABLED: unavailable,
      },
      UNSELECTED: {
        DEFAULT: { border: 'ColorBorderBaseDefault' },
        PRESSED: { background: 'ColorBackgroundBaseStrong', border: 'ColorBorderBaseStrong' },
        DISABLED: unavailable,
      },
    },
  },
} satisfies Record<string, Record<string, States>>

interface ToggleProps extends Omit<ComponentProps<typeof Pressable>, 'children' | 'style' | 'disabled'>, ThemeProps {
  /**
   * Left out, a switch is `filled` and a labelled choice is `outline`.
   */
  variant?: keyof typeof looks
  colorScheme?: 'primary'
  size?: 'sm' | 'md'
  rounded?: Rounded
  isSelected?: boolean
  /**
   * Forces the pressed look without a finger on it; a real press gives the same look.
   */
  isPressed?: boolean
  isDisabled?: boolean
  onValueChange?: (isSelected: boolean) => void
  style?: StyleProp<ViewStyle>
  /** A label makes it a choice; without one it is a switch. */
  children?: ReactNode
}

export function Toggle({
  variant,
  colorScheme = 'primary',
  size = 'md',
  rounded,
  isSelected = false,
  isPressed = false,
  isDisabled = false,
  onValueChange,
  onPress,
  theme,
  style,
  children,
  ...rest
}: ToggleProps) {
  const tokens = useTokens(theme)
  const styles = stylesOf(tokens)
  const isStill = useReducedMotion()
  // Only undefined and null make a switch. An empty string or 0 still counts as a label.
  const isSwitch = children === undefined || children === null
  // Called for switches as well, because hooks must run in the same order on each render; for them
  // the answer stays `none`.
  const iconPosition = useIconPosition(children, !isSwitch)
  const states: States = looks[variant ?? (isSwitch ? 'filled' : 'outline')][colorScheme]
  return (
    <Pressable
      role="switch"
      {...pressBySpace}
      aria-checked={isSelected}
      {...rest}
      disabled={isDisabled}
      onPress={(event) => {
        // The caller's own press handler runs first, then the change is reported: with
        // `isSelected` false, `onValueChange` gets true.
        onPress?.(event)
        onValueChange?.(!isSelected)
      }}
      style={({ pressed }) => {
        // Disabled is asked first, so a toggle with both `isDisabled` and `isPressed` looks
        // disabled.
        const behavior = isDisabled ? 'DISABLED' : isPressed || pressed ? 'PRESSED' : 'DEFAULT'
        const { background, border } = states[isSelected ? 'SELECTED' : 'UNSELECTED'][behavior]
        return [
          styles.base,
          roundedStyle(tokens, rounded),
          styles[size],
          isSwitch && styles.switch,
          { backgroundColor: background && tokens[background], borderColor: tokens[border] },
          styles[iconPosition],
          style,
        ]
      }}
    >
      <TouchArea />
      {isSwitch ? (
        <Animated.View style={[styles.knob, !isStill && sliding, isSelected && styles.on]} />
      ) : (
        <TextOr
          variant="BodySmStrong"
          color={isSelected && !isDisabled ? 'ColorTextPrimaryDefault' : 'ColorTextBaseWeak'}
          theme={theme}
        >
          {children}
        </TextOr>
      )}
    </Pressable>
  )
}

/**
 * `sm`, `md`, `left`, `right` and `none` are looked up by the value of a prop or of the icon's
 * position, so their names must match those values. `left` and `right` narrow one side, as a
 * single side's padding wins over `paddingHorizontal`.
 */
const stylesOf = stylesByTheme((tokens: MorvaTokens) => ({
  base: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    gap: tokens.Spacing4,
    borderWidth: 2,
    borderRadius: tokens.BorderRadiusRoundFull,
    paddingHorizontal: tokens.Spacing16,
  },
  sm: { height: tokens.Size24 },
  md: { height: tokens.Size32 },
  switch: { width: 52, justifyContent: 'flex-start', paddingHorizontal: tokens.Spacing2 },
  left: { paddingLeft: tokens.Spacing12 },
  right: { paddingRight: tokens.Spacing12 },
  none: {},
  knob: {
    height: '86%',
    aspectRatio: 1,
    borderRadius: tokens.BorderRadiusRoundFull,
    backgroundColor: tokens.ColorTextInvertDefault,
    boxShadow: elevation.card,
  },
  on: { transform: [{ translateX: 20 }] },
}))

/**
 * Animates the knob's 20 points of travel when `on` comes or goes; with reduced motion this style
 * is left out and the knob jumps.
 */
const sliding = { transitionProperty: 'transform', transitionDuration: motion.duration.fade } as const
