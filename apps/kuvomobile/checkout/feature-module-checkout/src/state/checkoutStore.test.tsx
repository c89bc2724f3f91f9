import { authActions } from '@kuvo/feature-module-auth'
import { checkoutStore, clearCheckoutIntentId, markCheckoutIntentConsumed, setCheckoutIntentId } from './checkoutStore'

const nothing = { checkoutIntentId: undefined, isPersisted: false }
const waiting = setCheckoutIntentId({ checkoutIntentId: 'i', isPersisted: true })
const ended = (isIntentional: boolean) => authActions.loggedOut({ isIntentional })

test.each([
  ['is there', [setCheckoutIntentId({ checkoutIntentId: 'i' })], { checkoutIntentId: 'i', isPersisted: false }],
  ['has been taken up', [waiting, markCheckoutIntentConsumed()], { checkoutIntentId: 'i', isPersisted: false }],
  ['is no longer wanted', [waiting, clearCheckoutIntentId()], nothing],
  ['waits for a login', [waiting, ended(false)], { checkoutIntentId: 'i', isPersisted: true }],
  ['goes with its person', [waiting, ended(true)], nothing],
  ['was shown before the session ended', [waiting, markCheckoutIntentConsumed(), ended(false)], nothing],
])('a purchase from elsewhere %s', (_, actions, expected) => {
  expect(actions.reduce(checkoutStore, undefined)).toEqual(expected)
})
