/**
 * Gives animations shared durations and curves; `satisfies` checks each curve as a tuple of four,
 * so that it can be spread into four arguments.
 */
type Bezier = [x1: number, y1: number, x2: number, y2: number]

const curve = {
  standard: [0.2, 0, 0, 1],
  enter: [0.05, 0.7, 0.1, 1],
  exit: [0.3, 0, 0.8, 0.15],
  sunrise: [0.16, 1, 0.3, 1],
} satisfies Record<string, Bezier>

/** Durations in milliseconds; curves for `Easing.bezier(...motion.curve.enter)`. */
export const motion = {
  duration: { press: 120, fade: 180, move: 280, sheet: 360, sunrise: 720, countUp: 600, loaderLoop: 1400 },
  curve,
  stagger: 40,
}
