import { useReducedMotion } from '@kuvo/ui-theme'
import { type Blob, placeOf } from './blobs'

const ROUND_MS = 24_000
const STEPS = 16

/** A blob's way through one round, for the platform to run without the app's script. */
export function useGlassBackgroundAnimation(blob: Blob & Record<'width' | 'height' | 'diag', number>) {
  const isStill = useReducedMotion()
  const side = (2 * blob.rBase * blob.diag) / 100
  const at = (step: number) => {
    const { cx, cy, r } = placeOf(blob, (step / STEPS) * 2 * Math.PI, blob)
    return { transform: [{ translateX: cx - side / 2 }, { translateY: cy - side / 2 }, { scale: (2 * r) / side }] }
  }
  const steps = Array.from({ length: STEPS + 1 }, (_, step) => [`${(100 * step) / STEPS}%`, at(step)])
  return {
    side,
    movement: {
      ...at(0),
      ...(!isStill && {
        animationName: Object.fromEntries(steps),
        animationDuration: ROUND_MS,
        animationIterationCount: 'infinite' as const,
        animationTimingFunction: 'linear' as const,
      }),
    },
  }
}
