import { palette, surface, withAlpha } from './palette'

const ink = (alpha: number) => withAlpha(palette.neutral[900], alpha)

/** Shadows fall down and left, away from the window. Use as `boxShadow`. */
export const elevation = {
  flat: 'none',
  card: `-1px 1px 2px ${ink(0.04)}, -4px 12px 28px ${ink(0.06)}`,
  raised: `-1px 2px 4px ${ink(0.05)}, -8px 20px 40px ${ink(0.1)}`,
  floating: `0px 4px 8px ${ink(0.14)}, -4px 12px 28px ${ink(0.1)}`,
  sheet: `0px -8px 40px ${ink(0.14)}`,
  action: `-2px 8px 18px ${withAlpha(palette.brand[700], 0.24)}`,
}

const downwards = { start: { x: 0.5, y: 0 }, end: { x: 0.5, y: 1 } }

/** Props of a `LinearGradient`. */
export const gradients = {
  sun: {
    colors: [palette.accent[300], palette.accent[500]],
    locations: [0, 1],
    start: { x: 1, y: 0 },
    end: { x: 0, y: 1 },
  },
  dawn: { colors: ['#FFD9AE', '#FFE9D1', surface.canvas], locations: [0, 0.5, 1], ...downwards },
  wall: { colors: [surface.wall, surface.canvas], locations: [0, 1], ...downwards },
  /** Behind a sheet: the page fades into light, it is not darkened. */
  veil: {
    colors: [withAlpha(palette.accent[100], 0), withAlpha(palette.accent[200], 0.42)],
    locations: [0.36, 0.6],
    ...downwards,
  },
} satisfies Record<string, Gradient>

interface Gradient {
  colors: [string, string, ...string[]]
  locations: [number, number, ...number[]]
  start: { x: number; y: number }
  end: { x: number; y: number }
}
