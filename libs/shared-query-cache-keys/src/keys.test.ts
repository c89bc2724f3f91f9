/*
 * Checks the shape of the keys, which invalidations reach which entries, and that callers can't
 * alter each other's keys.
 */
import {
  authCacheKeys,
  billPaymentsCacheKeys,
  cashAdvanceCacheKeys,
  checkoutCacheKeys,
  depositsCacheKeys,
  financialProductAcquisitionCacheKeys,
  lendingCacheKeys,
} from '.'

test('each key holds its scope, its group and its arguments in order', () => {
  expect(depositsCacheKeys.transactions.detailV2.detail('account', 7)).toEqual([
    'feature-module-deposits',
    'transactions',
    'detail-v2',
    'account',
    7,
  ])
  expect(lendingCacheKeys.cashAdvance.createApplication()).toEqual([
    'feature-module-lending',
    'cashAdvance',
    'create-application',
  ])
})

test('what an invalidation reaches, and what it leaves alone', () => {
  // A prefix reaches a key when each of its parts equals the part at the same place; what follows
  // in the key doesn't matter.
  const reaches = (prefix: unknown[], key: unknown[]) => prefix.every((part, index) => part === key[index])

  // Two families, one scope: this fails if cash advances ever leave the checkout's scope.
  expect(reaches(checkoutCacheKeys.all(), cashAdvanceCacheKeys.registerDeviceContext.mutation())).toBe(true)
  expect(reaches(depositsCacheKeys.cards.all(), depositsCacheKeys.cards.detail.detail('card'))).toBe(true)
  expect(reaches(billPaymentsCacheKeys.topUps.all(), billPaymentsCacheKeys.topUps.operation('id'))).toBe(false)
  const { process } = financialProductAcquisitionCacheKeys
  expect(reaches(process.all(), process.created())).toBe(false)
})

test('a caller may extend its key without touching the next one', () => {
  // Fails if `all()` handed out one shared list: 'mine' would then turn up in the next key.
  authCacheKeys.userSecureDevice.all().push('mine')
  expect(authCacheKeys.userSecureDevice.all()).toEqual(['feature-module-auth', 'user-secure-device'])
})
