/*
 * Checks that a step which starts while an older one is still fading keeps the older one from
 * playing its remaining animations on the same text. The fake texts note each animation and end it
 * only when told to, so the test decides the order.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useAnimatedSteps } from './useAnimatedSteps'

test('a later step takes the text over, so that an older one can’t hide its words', async () => {
  const played: string[] = []
  let finish = () => {}
  const text = (id: string) => ({
    current: {
      animate({ type }: { type: string }) {
        played.push(`${id} ${type}`)
        return new Promise<void>((resolve) => {
          finish = resolve
        })
      },
    },
  })
  const [title, description] = [text('title'), text('description')]
  const fade = (type: 'fadeIn' | 'fadeOut') => ({ type, duration: 50 })
  const steps = [
    { name: 'creating', elements: [{ id: 'd', ref: description, animations: [fade('fadeIn'), fade('fadeOut')] }] },
    { name: 'failed', elements: [{ id: 'd', ref: description, animations: [fade('fadeIn')] }] },
    { name: 'titled', elements: [{ id: 't', ref: title, animations: [fade('fadeOut')] }] },
  ]
  const { result } = await renderHook(() => useAnimatedSteps({ steps }))
  await act(async () => {
    const older = result.current.executeStep('creating')
    // executeStep runs up to its first animation at once, so finish already ends the older fade.
    // It is saved here because the next call replaces it.
    const finishOlder = finish
    const later = result.current.executeStep('failed')
    finishOlder()
    await older
    finish()
    await later
    // A name without a step ends quietly and plays nothing.
    await result.current.executeStep('unknown')
  })
  // One fadeIn from each step. The older step's fadeOut is missing because 'failed' had taken over
  // the description before it was due.
  expect(played).toEqual(['description fadeIn', 'description fadeIn'])
})
