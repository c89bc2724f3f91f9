import { type KeyPart, keys } from './keys'
import { QUERY_KEY_SCOPES } from './QUERY_KEY_SCOPES'

// Cash advances are part of the checkout's data and are dropped together with it.
const all = (): KeyPart[] => [QUERY_KEY_SCOPES.CHECKOUT]

export const cashAdvanceCacheKeys = {
  all,
  registerDeviceContext: keys(all, 'register-device-context', { mutation: () => ['mutation'] }),
  amount: keys(all, 'cash-advance-amount', { mutation: () => ['mutation'] }),
  confirmation: keys(all, 'cash-advance-confirmation', { mutation: () => ['mutation'] }),
  unfinished: keys(all, 'cash-advance-unfinished'),
}
