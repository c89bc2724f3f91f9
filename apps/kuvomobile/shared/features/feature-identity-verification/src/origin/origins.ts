import { LegalEntity } from '@kuvo/shared-bff-util-documents'
import { IdentityVerificationOriginCF as Cf, IdentityVerificationOriginSAS as Sas } from '@kuvo/shared-state'
import { IdentityVerificationStartStrategy } from './IdentityVerificationStartStrategy'

const { RESUME, RESUME_WITH_CREATE_FALLBACK, CREATE } = IdentityVerificationStartStrategy

type Origin = Sas | Cf

/** Which company asks follows from the flow that asks. */
export const LegalEntityByOrigin: Record<Origin, LegalEntity> = {
  [Sas.ORIGINATION]: LegalEntity.Sas,
  [Sas.ONBOARDING]: LegalEntity.Sas,
  [Sas.ENROLL_SECURE_DEVICE]: LegalEntity.Sas,
  [Cf.DEPOSITS_ACCOUNT_ONBOARDING]: LegalEntity.Cf,
  [Cf.DEPOSITS_ACCOUNT_SETTINGS_TRANSACTIONAL_LIMITS]: LegalEntity.Cf,
  [Cf.DEPOSITS_CARDS_MANAGEMENT]: LegalEntity.Cf,
  [Cf.DEPOSITS_ACCOUNT_STATUS_CHANGE]: LegalEntity.Cf,
  [Cf.DEPOSITS_TRANSACTIONS_CORE_CASH_OUT]: LegalEntity.Cf,
  [Cf.DEPOSITS_TRANSACTIONS_BRE_B_CASH_OUT]: LegalEntity.Cf,
  [Cf.DEPOSITS_TRANSACTIONS_CORE_PSE_PAYMENT_OUT]: LegalEntity.Cf,
}

export const StartBehaviorByOrigin: Record<Origin, IdentityVerificationStartStrategy> = {
  [Sas.ORIGINATION]: RESUME,
  [Sas.ONBOARDING]: CREATE,
  [Sas.ENROLL_SECURE_DEVICE]: CREATE,
  [Cf.DEPOSITS_ACCOUNT_ONBOARDING]: RESUME_WITH_CREATE_FALLBACK,
  [Cf.DEPOSITS_ACCOUNT_SETTINGS_TRANSACTIONAL_LIMITS]: CREATE,
  [Cf.DEPOSITS_CARDS_MANAGEMENT]: CREATE,
  [Cf.DEPOSITS_ACCOUNT_STATUS_CHANGE]: CREATE,
  [Cf.DEPOSITS_TRANSACTIONS_CORE_CASH_OUT]: CREATE,
  [Cf.DEPOSITS_TRANSACTIONS_BRE_B_CASH_OUT]: CREATE,
  [Cf.DEPOSITS_TRANSACTIONS_CORE_PSE_PAYMENT_OUT]: CREATE,
}

/** What a table holds for an origin that came as any text. */
export const entryFor = <Entry>(table: Record<Origin, Entry>, origin: string): Entry | undefined =>
  Object.hasOwn(table, origin) ? table[origin as Origin] : undefined
