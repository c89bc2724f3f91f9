import { reported } from '../storage/reported'

let clearing: Promise<unknown> = Promise.resolve()

/** Each step stands for itself: a failing one is reported and stops no other. */
export function clear(steps: (() => unknown)[]): Promise<void> {
  const cleared = Promise.all(steps.map((step) => reported(undefined, async () => void (await step()))))
  clearing = Promise.all([clearing, cleared])
  return cleared.then(() => undefined)
}

/** A login that follows a logout at once waits, so that its own traces aren't cleared. */
export const allCleared = () => clearing
