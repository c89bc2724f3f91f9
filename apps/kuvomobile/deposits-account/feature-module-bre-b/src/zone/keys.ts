import { BreBKeyRegistrationStatus, type GetAccountBreBKeysQuery } from '@kuvo/shared-bff-util-documents'

export type AccountBreBKeys = GetAccountBreBKeysQuery['getAccountBreBKeys']
export type BreBKeyEntry = AccountBreBKeys['keysAlreadyRegistered'][number]

type RegisteredKey = NonNullable<BreBKeyEntry['registeredKey']>

/** A key that somebody works on. One that isn't registered yet has no id. */
export type SelectedKey = Pick<RegisteredKey, 'type' | 'value'> & Partial<Pick<RegisteredKey, 'id' | 'status'>>

export const isInTheMaking = ({ registrationStatus }: BreBKeyEntry) =>
  registrationStatus === BreBKeyRegistrationStatus.InProgress
