import { GmfExemptionState } from '@kuvo/shared-bff-util-documents'

/** Where the exemption stands, and whether the last change failed. */
export const GmfAccountState = { ...GmfExemptionState, Error: 'Error' } as const
export type GmfAccountState = (typeof GmfAccountState)[keyof typeof GmfAccountState]

export const FOOTER_TRANSLATION_KEYS = {
  [GmfAccountState.Error]: 'error',
  [GmfAccountState.PendingExemption]: 'pending',
  [GmfAccountState.PendingExemptionRemoval]: 'pending',
  [GmfAccountState.Exempt]: 'exempt',
  [GmfAccountState.NotExempt]: 'not-exempt',
} as const

/** An account without an exemption reads what one is, in place of a status. */
export const GMF_STATUS_TRANSLATION_KEYS = {
  [GmfAccountState.Error]: 'error',
  [GmfAccountState.PendingExemption]: 'pending-exemption',
  [GmfAccountState.PendingExemptionRemoval]: 'pending-exemption-removal',
  [GmfAccountState.Exempt]: 'exempt',
} as const
