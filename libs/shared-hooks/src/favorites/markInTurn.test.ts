import { openIntentionsOf } from '@kuvo/data-access-graphql'
import { markInTurn } from './markInTurn'

test('a heart that waits for its turn isn’t sent for the next person, and no late answer shows them one', async () => {
  openIntentionsOf('ana')
  const [show, send] = [jest.fn(), jest.fn()]
  let answer = () => {}
  const slow = () =>
    new Promise<void>((resolve) => {
      answer = resolve
    })
  const marks = [
    markInTurn({ id: '1', isFavorite: true, send: slow, show }),
    markInTurn({ id: '1', isFavorite: false, send, show }),
  ]
  const outcomes = Promise.allSettled(marks)
  await Promise.resolve()
  openIntentionsOf('luis')
  answer()
  expect((await outcomes).map(({ status }) => status)).toEqual(['rejected', 'rejected'])
  expect(send).not.toHaveBeenCalled()
  expect(show).not.toHaveBeenCalled()
})
