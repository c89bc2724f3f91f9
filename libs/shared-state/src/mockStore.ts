import { configureStore } from '@reduxjs/toolkit'

const samples = {
  auth: { email: 'ana@example.com', document: { type: 'CC', number: '1020304050' } },
  deposits: {
    accountId: 'account-1',
    account: { accountId: 'account-1', accountNumber: '1234567890' },
    cardId: '',
    accountProcess: { id: '' },
    amountVisible: true,
  },
  main: {},
  checkout: {},
  identityVerification: {},
  favorites: {},
  emailVerification: {},
  searchAndFilters: {},
  geolocation: {},
  lending: {},
  marketplace: {},
  incentives: {},
}

type Preloaded = { [Slice in keyof typeof samples]?: object }

/** A store that keeps what it starts with, to show a screen in a chosen state without the slices' owners. */
export function mockStore(preloaded: Preloaded = {}) {
  const state = { ...samples, ...preloaded }
  return configureStore({ reducer: () => state })
}
