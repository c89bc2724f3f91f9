import type { AnimatedTextHandle, FadeAnimation } from '@kuvo/ui-components-mobile'
import { type RefObject, useRef } from 'react'

export interface AnimatedStep {
  name: string
  elements: readonly {
    id: string
    ref: RefObject<AnimatedTextHandle | null>
    animations: readonly FadeAnimation[]
  }[]
}

/** Fades the texts of a screen that goes through several states. A step ends when its last text has come to rest. */
export function useAnimatedSteps({ steps }: { steps: readonly AnimatedStep[] }) {
  const latest = useRef(new Map<string, AnimatedStep>())

  async function executeStep(name: string) {
    const step = steps.find((each) => each.name === name)
    if (!step) return
    const run = { ...step }
    await Promise.all(
      run.elements.map(async ({ id, ref, animations }) => {
        latest.current.set(id, run)
        for (const animation of animations) {
          // A later step has the text now: an older one's end would hide the new words.
          if (latest.current.get(id) !== run) return
          await ref.current?.animate(animation)
        }
      }),
    )
  }
  return { executeStep }
}
