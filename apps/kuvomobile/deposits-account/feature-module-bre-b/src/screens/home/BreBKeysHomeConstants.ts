import { DepositAccountStatus } from '@kuvo/shared-bff-util-documents'

/** What is said above the keys of an account that isn't as usual. */
export const BreBKeysHomeConstants = {
  [DepositAccountStatus.Seized]: 'seized',
  [DepositAccountStatus.Frozen]: 'frozen',
  [DepositAccountStatus.Inactive]: 'inactive',
  [DepositAccountStatus.Closed]: 'closed',
  [DepositAccountStatus.ClientDeath]: 'client-death',
  [DepositAccountStatus.Blocked]: 'blocked',
  [DepositAccountStatus.Abandoned]: 'abandoned',
  [DepositAccountStatus.Active]: undefined,
  [DepositAccountStatus.Created]: undefined,
} as const

/** How much of the visible height is scrolled away when the movements' header stays. */
export const STICKY_HEADER_SCROLL_THRESHOLD_PERCENTAGE = 0.4
export const STICKY_HEADER_INITIAL_TRANSLATE_Y = -100
