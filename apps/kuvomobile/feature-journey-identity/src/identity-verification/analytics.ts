/*
 * Holds the fixed words that analytics events use for photo steps, platforms and validation
 * methods, so that the screens spell them alike.
 */
import { PhotoType } from '@kuvo/shared-bff-util-documents'
import { IdentityVerificationProvider } from '@kuvo/shared-state'

/** A photo, as analytics calls its step. */
export const IdStep = { FRONT: 'id-front', BACK: 'id-back', SELFIE: 'selfie' } as const

export const IdStepMap = {
  [PhotoType.Front]: IdStep.FRONT,
  [PhotoType.Back]: IdStep.BACK,
  [PhotoType.Selfie]: IdStep.SELFIE,
} as const

export const Platform = { App: 'app', Web: 'web' } as const

export const IDV_PLATFORM = { APP: 'app' } as const

export const IDV_VALIDATION_METHOD = { MANUAL: 'manual', VERIFF: 'veriff' } as const

/**
 * Anything but Veriff counts as manual, and so does a provider that is still undefined.
 */
export const getValidationMethod = (provider?: string) =>
  provider === IdentityVerificationProvider.VERIFF ? IDV_VALIDATION_METHOD.VERIFF : IDV_VALIDATION_METHOD.MANUAL
