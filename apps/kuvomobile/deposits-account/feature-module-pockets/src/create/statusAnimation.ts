import type { AnimatedStep } from '@kuvo/deposits-ui-components'
import type { AnimatedTextHandle, FadeAnimation } from '@kuvo/ui-components-mobile'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import type { RefObject } from 'react'

export type StatusTexts = Partial<Record<string, { title?: string; description?: string }>>

interface AnimationParts {
  titleRef: RefObject<AnimatedTextHandle | null>
  descriptionRef: RefObject<AnimatedTextHandle | null>
  stepsTranslations: StatusTexts
}

const duration = timeToMilliseconds(0.05, TIME_UNIT.second)
const fadeIn: FadeAnimation = { type: 'fadeIn', duration }
const fadeOut: FadeAnimation = { type: 'fadeOut', duration }
const passing = [fadeIn, { ...fadeOut, delay: timeToMilliseconds(0.5, TIME_UNIT.second) }]

const FIRST = 'creating-pocket'

const animations = {
  [FIRST]: { title: [fadeIn], description: passing },
  'pocket-created-successfully': { title: [fadeOut, fadeIn], description: passing },
  'pocket-created-error': { title: [fadeOut, fadeIn], description: [fadeIn] },
  'pocket-transfer-in-progress': { title: [fadeOut, fadeIn], description: passing },
  'pocket-transfer-success': { title: [fadeOut, fadeIn], description: [fadeIn] },
  'pocket-transfer-error': { title: [fadeOut, fadeIn], description: [fadeIn] },
}

/** How the words of each status come and go; what a status doesn't say doesn't move. */
export function useCreatePocketStatusAnimationConfig({ titleRef, descriptionRef, stepsTranslations }: AnimationParts) {
  const refs = { title: titleRef, description: descriptionRef }
  const steps: AnimatedStep[] = Object.entries(animations).map(([name, parts]) => ({
    name,
    elements: (['title', 'description'] as const)
      .filter((id) => name === FIRST || stepsTranslations[name]?.[id])
      .map((id) => ({ id, ref: refs[id], animations: parts[id] })),
  }))
  return { steps }
}
