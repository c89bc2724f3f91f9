import { authActions } from '@kuvo/feature-module-auth'
import { checkoutStore, clearCheckoutIntentId, markCheckoutIntentConsumed, setCheckoutIntentId } from './checkoutStore'

const nothing = { checkoutIntentId: undefined, isPersisted: false }
const waiting = setCheckoutIntentId({ checkoutIntentId: 'i', isPersisted: true })
const ended = (isIntentional: boolean) => authActions.loggedOut({ isIntentional })
const enters = (id: string) => authActions.setUserData({ id })

test.each([
  ['is there', [setCheckoutIntentId({ checkoutIntentId: 'i' })], { checkoutIntentId: 'i', isPersisted: false }],
  ['has been taken up', [waiting, markCheckoutIntentConsumed()], { checkoutIntentId: 'i', isPersisted: false }],
  ['is no longer wanted', [waiting, clearCheckoutIntentId()], nothing],
  ['waits for a guest’s login', [waiting, enters('ana')], { checkoutIntentId: 'i', isPersisted: true }],
  ['waits for its person', [enters('ana'), waiting, ended(false), enters('ana')], { checkoutIntentId: 'i' }],
  ['isn’t the next person’s', [enters('ana'), waiting, ended(false), ended(false), enters('luis')], nothing],
  [
    'belongs to who began it last',
    [enters('ana'), waiting, ended(false), waiting, enters('luis')],
    { isPersisted: true },
  ],
  ['goes with its person', [waiting, ended(true)], nothing],
  ['was shown before the session ended', [waiting, markCheckoutIntentConsumed(), ended(false)], nothing],
])('a purchase from elsewhere %s', (_, actions, expected) => {
  expect(actions.reduce(checkoutStore, undefined)).toMatchObject(expected)
})
