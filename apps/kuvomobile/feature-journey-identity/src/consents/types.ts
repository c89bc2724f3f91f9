import type { LegalEntity } from '@kuvo/shared-bff-util-documents'

/** Where the consents were given. */
export const Source = { LOGIN: 'LOGIN', ACCOUNT_CREATION: 'ACCOUNT_CREATION' } as const
export type Source = (typeof Source)[keyof typeof Source]

/** Whether a consent is accepted, and which company asks for it. */
type Consent = { value: boolean; legalEntity: LegalEntity }

/** By consent type, in the order in which they were touched. */
export type Consents = ReadonlyMap<string, Consent>

/** An accepted consent, as the server registers it. */
export type LegalConsentItem = { type: string; source: Source; legalEntity: LegalEntity }
