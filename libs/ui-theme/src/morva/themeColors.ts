/*
 * Builds the light and dark colour groups for backgrounds, text, icons and strokes. Each group
 * maps a family such as danger to seven intensities, filled either from steps of one ramp or from
 * colours given directly. The light builder's result defines the type that the dark one must
 * satisfy, so a family added to the first has to be added to the second.
 */
import { palette, type Ramp, surface } from '../base/palette'

const { neutral, brand, green, red, amber, aqua } = palette

/**
 * Position carries the meaning: the fourth colour in a list becomes `default`. Reordering these
 * words would silently move colours in both themes.
 */
const intensities = ['weakest', 'weaker', 'weak', 'default', 'strong', 'stronger', 'strongest'] as const

type Tones = Record<(typeof intensities)[number], string>
/**
 * A fixed length makes a list of six or eight colours a type error instead of a missing or dropped
 * tone.
 */
type Seven<T> = [T, T, T, T, T, T, T]

/** Seven colours, in the order from weakest to strongest. */
const tones = (...colors: Seven<string>) =>
  Object.fromEntries(intensities.map((intensity, index) => [intensity, colors[index]])) as Tones

/**
 * Looks up each step in the ramp: 100, 200, 300, 700, 800, 900, 950 gives `default` the colour at
 * 700. The cast restores the length that `map` loses in its type.
 */
const steps = (ramp: Ramp, ...chosen: Seven<keyof Ramp>) =>
  tones(...(chosen.map((step) => ramp[step]) as Seven<string>))

const { white, canvas } = surface
const quietWhite = neutral[200]

export function createLightColors() {
  // Returned under two keys, so `border` and `stroke` are one object and a change through either
  // shows in both.
  const stroke = {
    neutral: steps(neutral, 100, 200, 200, 300, 400, 600, 900),
    interactive: steps(brand, 100, 200, 300, 700, 800, 950, 950),
    contrast: tones(quietWhite, quietWhite, quietWhite, white, white, white, white),
    danger: steps(red, 100, 200, 300, 700, 800, 900, 950),
    success: steps(green, 100, 200, 300, 700, 800, 900, 950),
    warning: steps(amber, 100, 200, 300, 700, 800, 900, 950),
    info: steps(aqua, 100, 200, 300, 700, 800, 900, 950),
  }
  // Steps don't rise evenly everywhere: the neutral background has 50 at `default` between two
  // tones at 100. Warning's `default` is 300 where danger, success and info use 700.
  return {
    background: {
      neutral: tones(canvas, canvas, neutral[100], neutral[50], neutral[100], neutral[300], neutral[400]),
      interactive: steps(brand, 50, 50, 200, 700, 800, 950, 950),
      contrast: steps(neutral, 600, 700, 800, 900, 950, 950, 950),
      danger: steps(red, 50, 50, 100, 700, 800, 900, 950),
      success: steps(green, 50, 50, 100, 700, 800, 900, 950),
      warning: steps(amber, 50, 50, 100, 300, 400, 500, 600),
      info: steps(aqua, 50, 50, 100, 700, 800, 900, 950),
    },
    text: {
      neutral: steps(neutral, 400, 400, 600, 800, 900, 950, 950),
      interactive: steps(brand, 700, 700, 700, 700, 800, 950, 950),
      contrast: tones(quietWhite, quietWhite, quietWhite, white, white, white, white),
      danger: steps(red, 700, 700, 700, 700, 800, 900, 950),
      success: steps(green, 700, 700, 700, 700, 800, 900, 950),
      warning: steps(amber, 700, 700, 700, 700, 800, 900, 950),
      info: steps(aqua, 700, 700, 700, 700, 800, 900, 950),
    },
    icon: {
      neutral: steps(neutral, 200, 300, 400, 800, 900, 950, 950),
      interactive: steps(brand, 200, 300, 400, 700, 800, 950, 950),
      contrast: tones(quietWhite, quietWhite, quietWhite, white, white, white, white),
      danger: steps(red, 200, 300, 400, 700, 800, 900, 950),
      success: steps(green, 200, 300, 400, 700, 800, 900, 950),
      warning: steps(amber, 200, 300, 400, 700, 800, 900, 950),
      info: steps(aqua, 200, 300, 400, 700, 800, 900, 950),
    },
    stroke,
    /** The older name of `stroke`. */
    border: stroke,
  }
}

export type ThemeColors = ReturnType<typeof createLightColors>

/**
 * The coloured families run the other way than in the light theme: danger text goes from step 300
 * down to 50 as its intensity grows.
 */
export function createDarkColors(): ThemeColors {
  const text = {
    neutral: steps(neutral, 300, 300, 300, 100, 50, 50, 50),
    interactive: steps(brand, 300, 300, 300, 300, 200, 100, 50),
    contrast: steps(neutral, 800, 800, 800, 900, 950, 950, 950),
    danger: steps(red, 300, 300, 300, 300, 200, 100, 50),
    success: steps(green, 300, 300, 300, 300, 200, 100, 50),
    warning: steps(amber, 300, 300, 300, 300, 200, 100, 50),
    info: steps(aqua, 300, 300, 300, 300, 200, 100, 50),
  }
  // The contrast strokes are the very object that the contrast text uses, so both change together.
  const stroke = {
    neutral: steps(neutral, 800, 700, 700, 500, 300, 200, 50),
    interactive: steps(brand, 900, 800, 700, 300, 200, 100, 50),
    contrast: text.contrast,
    danger: steps(red, 900, 800, 700, 300, 200, 100, 50),
    success: steps(green, 900, 800, 700, 300, 200, 100, 50),
    warning: steps(amber, 900, 800, 700, 300, 200, 100, 50),
    info: steps(aqua, 900, 800, 700, 300, 200, 100, 50),
  }
  // Icons borrow the text tones and replace only neutral, which must come after the spread to take
  // effect. The other families stay shared with `text`.
  return {
    background: {
      neutral: steps(neutral, 950, 950, 800, 900, 800, 700, 600),
      interactive: steps(brand, 950, 950, 900, 400, 300, 200, 100),
      contrast: steps(neutral, 300, 200, 100, 50, 50, 50, 50),
      danger: steps(red, 950, 950, 900, 400, 300, 200, 100),
      success: steps(green, 950, 950, 900, 400, 300, 200, 100),
      warning: steps(amber, 950, 950, 900, 400, 300, 200, 100),
      info: steps(aqua, 950, 950, 900, 400, 300, 200, 100),
    },
    text,
    icon: { ...text, neutral: steps(neutral, 600, 500, 300, 100, 50, 50, 50) },
    stroke,
    border: stroke,
  }
}
