import { delay, whenIdle } from './timing'

/** The first moment with the first screen belongs to the person: what they tap is answered at once. */
const MOMENT_MS = 1000
/** Nothing waits for longer than this, whatever keeps the first screen from showing. */
const LATEST_MS = 15_000

let note: () => void
const drawn = new Promise<void>((resolve) => {
  note = resolve
})
let settled: Promise<void> | undefined

/** Said by the screen that takes the launch screen away. */
export const noteFirstScreen = () => note()

/** For everything that the first screen can do without: libraries of outside services, watchers, the next screens' code. */
export function afterFirstScreen() {
  settled ??= Promise.race([drawn.then(() => delay(MOMENT_MS)), delay(LATEST_MS)]).then(
    () => new Promise<void>((resolve) => void whenIdle(resolve)),
  )
  return settled
}
