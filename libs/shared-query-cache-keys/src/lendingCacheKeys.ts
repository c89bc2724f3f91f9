/*
 * Cache keys under the lending scope. Its cash advance entries are not those of
 * `cashAdvanceCacheKeys`, which belong to the checkout's scope and aren't reached from here.
 */
import { type KeyPart, keys } from './keys'
import { QUERY_KEY_SCOPES } from './QUERY_KEY_SCOPES'

const all = (): KeyPart[] => [QUERY_KEY_SCOPES.LENDING]
/**
 * Gives visitors who aren't logged in an entry of their own: `benefits.unauthenticated()` ends in
 * 'unauthenticated' where `benefits.details(7)` ends in 7.
 */
const perUser = {
  details: (userId: KeyPart) => [userId],
  unauthenticated: () => ['unauthenticated'],
}

export const lendingCacheKeys = {
  all,
  benefits: keys(all, 'benefits', perUser),
  challenges: keys(all, 'challenges', perUser),
  zelvo: keys(all, 'zelvo', perUser),
  preapproval: keys(all, 'preapproval'),
  paymentTerms: keys(all, 'payment-terms'),
  financialInstitutions: keys(all, 'financial-institutions'),
  payment: keys(all, 'payment', { detail: (id: KeyPart) => [id] }),
  transactions: keys(all, 'transactions', { detail: (id: KeyPart) => [id] }),
  loansInGoodStanding: keys(all, 'loans-in-good-standing'),
  statements: keys(all, 'statements'),
  cashAdvance: keys(all, 'cashAdvance', {
    offer: () => ['offer'],
    createApplication: () => ['create-application'],
  }),
}
