/*
 * Cache keys of the deposits feature, in up to three levels: scope, group, entry, then any
 * arguments. Each group is built first, and its `all` becomes the parent of the entries in it. A
 * prefix at any level can therefore be invalidated without touching its neighbours.
 */
import { type KeyPart, keys } from './keys'
import { QUERY_KEY_SCOPES } from './QUERY_KEY_SCOPES'

const all = (): KeyPart[] => [QUERY_KEY_SCOPES.DEPOSITS]
/**
 * The groups stand apart from the exported object because each is needed twice: as the parent of
 * its entries and spread beside them.
 */
const account = keys(all, 'account')
const address = keys(all, 'address')
const breB = keys(all, 'bre-b')
const cards = keys(all, 'cards')
const documents = keys(all, 'documents')
const incomesOutcomes = keys(all, 'incomes-outcomes')
const pockets = keys(all, 'pockets')
const transactions = keys(all, 'transactions')
const yields = keys(all, 'yields')

/**
 * Spreading a group keeps its own `all`; without it, only single entries or the whole scope could
 * be reached. `depositsAccount.detail('7')` ends in the object { accountId: '7' }, while
 * `cards.detail.detail('7')` ends in the plain '7'.
 */
export const depositsCacheKeys = {
  all,
  account: {
    ...account,
    currentDepositsAccount: keys(account.all, 'current-deposits-account'),
    depositsAccount: keys(account.all, 'deposits-account', { detail: (accountId: KeyPart) => [{ accountId }] }),
    limitModificationStatus: keys(account.all, 'limit-modification-status'),
    limits: keys(account.all, 'limits'),
    processValidationSteps: keys(account.all, 'process-validation-steps'),
  },
  address: {
    ...address,
    clientInformation: keys(address.all, 'client-information'),
    departments: keys(address.all, 'departments'),
  },
  breB: { ...breB, keys: keys(breB.all, 'keys') },
  cards: {
    ...cards,
    creationOptions: keys(cards.all, 'creation-options'),
    detail: keys(cards.all, 'detail', { detail: (cardId: KeyPart) => [cardId] }),
    sensitiveOperationIframeUrl: keys(cards.all, 'sensitive-operation-iframe-url'),
    userAccountCards: keys(cards.all, 'user-account-cards'),
  },
  documents: { ...documents, generated: keys(documents.all, 'generated') },
  faqs: keys(all, 'faqs', { detail: (feature: KeyPart) => [feature] }),
  incomesOutcomes: {
    ...incomesOutcomes,
    incomes: keys(incomesOutcomes.all, 'incomes'),
    outcomes: keys(incomesOutcomes.all, 'outcomes'),
  },
  pockets: {
    ...pockets,
    availability: keys(pockets.all, 'availability'),
    categories: keys(pockets.all, 'categories'),
    detail: keys(pockets.all, 'detail'),
  },
  recurringBusinesses: keys(all, 'recurring-businesses'),
  transactions: {
    ...transactions,
    detail: keys(transactions.all, 'detail', { detail: (transactionId: KeyPart) => [transactionId] }),
    detailV2: keys(transactions.all, 'detail-v2', {
      // Under 'detail-v2', so invalidating `transactions.detail.all()` leaves it alone;
      // `transactions.all()` reaches both.
      detail: (accountId: KeyPart, transactionId: KeyPart) => [accountId, transactionId],
    }),
    list: keys(transactions.all, 'list'),
    pendingNotifications: keys(transactions.all, 'pending-notifications'),
  },
  yields: { ...yields, details: keys(yields.all, 'details') },
}
