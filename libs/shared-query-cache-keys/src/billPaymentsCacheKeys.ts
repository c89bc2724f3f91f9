import { type KeyPart, keys } from './keys'
import { QUERY_KEY_SCOPES } from './QUERY_KEY_SCOPES'

const all = (): KeyPart[] => [QUERY_KEY_SCOPES.BILL_PAYMENTS]

export const billPaymentsCacheKeys = {
  all,
  topUps: {
    ...keys(all, 'top-ups', { byCompany: (company: KeyPart) => [company] }),
    // Beside "top-ups", not under it: a refreshed catalogue leaves running operations alone.
    operation: (operationId: KeyPart) => [...all(), 'operation', operationId],
  },
  recentPayments: keys(all, 'recent-payments', { byLimit: (limit: KeyPart) => [limit] }),
  creditSummary: keys(all, 'credit-summary'),
}
