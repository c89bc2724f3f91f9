/*
 * Builds a complete mapped challenge and its goal for tests. `changes` is spread last, so a test
 * names just the fields it cares about and they replace the defaults.
 */
import type { MappedChallenge } from './aggregation/items'
import type { Goal } from './data/documents'

/** A challenge of two purchases, one of them done. */
export const challengeWith = (changes: Partial<MappedChallenge> = {}): MappedChallenge => ({
  kind: 'challenge',
  id: 'reto-1',
  status: 'in_progress',
  type: 'credit_line_increase',
  benefitStatus: 'blocked',
  benefitGrantingStrategyType: 'DIRECT',
  expiresAt: '2099-01-31T12:00:00Z',
  goalsProgress: [goalWith('TRANSACTIONS')],
  benefits: [],
  creditLineUpgrade: 5_500_000,
  maxInstallments: 12,
  isAllyFundedDiscount: false,
  terms: [],
  termsAndConditionsUrl: '',
  ...changes,
})

/**
 * Progress is 1 of 2 transactions whatever `type` is given; the gmv fields stay null.
 */
export const goalWith = (type: Goal['type']): Goal => ({
  id: 'meta-1',
  type,
  status: 'IN_PROGRESS',
  transactionsProgress: 1,
  transactionsTarget: 2,
  gmvProgress: null,
  gmvTarget: null,
  conditions: null,
})
