/*
 * Cache keys for moving money in and out, all under one scope. Entries that depend on arguments
 * append them in a fixed order. All arguments share the type `KeyPart`, so the compiler won't
 * notice two that are swapped; such a key simply misses its entry.
 */
import { type KeyPart, keys } from './keys'
import { QUERY_KEY_SCOPES } from './QUERY_KEY_SCOPES'

const all = (): KeyPart[] => [QUERY_KEY_SCOPES.CASH_FLOW]

export const cashFlowCacheKeys = {
  all,
  pseOtpDetails: keys(all, 'pse-otp-details', {
    detail: (accountId: KeyPart, transactionId: KeyPart) => [accountId, transactionId],
  }),
  withdrawalSimulation: keys(all, 'withdrawal-simulation', {
    // Each amount has its own entry: a simulation for 500 is never found when asking for 600.
    detail: (accountNumber: KeyPart, amount: KeyPart) => [accountNumber, amount],
  }),
  brebQr: {
    creation: keys(all, 'bre-b-qr-creation'),
    decode: keys(all, 'bre-b-qr-decode'),
  },
  threeDsConfirmationDetails: keys(all, 'three-ds-confirmation-details', {
    detail: (confirmationId: KeyPart) => [confirmationId],
  }),
  banks: keys(all, 'banks'),
  documentTypes: keys(all, 'document-types'),
  pseBanks: keys(all, 'pse-banks'),
  depositStatus: keys(all, 'deposit-status', { detail: (transactionId: KeyPart) => [transactionId] }),
  pseConfirmationDetails: keys(all, 'pse-confirmation-details', {
    detail: (accountId: KeyPart, transactionId: KeyPart) => [accountId, transactionId],
  }),
  internalAccount: keys(all, 'internal-account', { detail: (accountNumber: KeyPart) => [accountNumber] }),
  accountByBreBKey: keys(all, 'account-by-bre-b-key', {
    // Here the account comes last, unlike in the PSE entries, where `accountId` comes before the
    // transaction.
    detail: (keyValue: KeyPart, accountId: KeyPart) => [keyValue, accountId],
  }),
  pockets: keys(all, 'pockets'),
  initiatePseDeposit: keys(all, 'initiate-pse-deposit'),
  createAchTransfer: keys(all, 'create-ach-transfer'),
  createInternalTransfer: keys(all, 'create-internal-transfer'),
  authorizePseTransaction: keys(all, 'authorize-pse-transaction'),
  createBreBTransfer: keys(all, 'create-bre-b-transfer', { detail: (idempotencyKey: KeyPart) => [idempotencyKey] }),
}
