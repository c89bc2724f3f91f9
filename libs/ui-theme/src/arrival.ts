import { motion } from './base/motion'
import { curve } from './LivingView'

/** How things come in: a fade and a few pixels up, as light does. For the style of a `LivingView`. */
export const arrival = {
  animationName: { from: { opacity: 0, transform: [{ translateY: 8 }] } },
  animationDuration: motion.duration.move,
  animationTimingFunction: curve(...motion.curve.enter),
} as const
