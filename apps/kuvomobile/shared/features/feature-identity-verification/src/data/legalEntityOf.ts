import { LegalEntity } from '@kuvo/shared-bff-util-documents'
import { IdentityVerificationOriginCF } from '@kuvo/shared-state'

const cfOrigins = Object.values<string>(IdentityVerificationOriginCF)

/** Which company asks follows from the flow that asks. */
export const legalEntityOf = (origin: string) => (cfOrigins.includes(origin) ? LegalEntity.Cf : LegalEntity.Sas)
