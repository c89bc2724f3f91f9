import type { LegalEntity } from '@kuvo/shared-bff-util-documents'
import type { SecurityVerificationMethod } from './SecurityVerificationMethod'

/** Ask with it, and later whether `id` is verified. */
export interface SecurityVerificationRequest {
  id: string
  type?: SecurityVerificationMethod
  origin?: string
  /** For an e-mail; an identity verification knows it by its origin. */
  legalEntity?: LegalEntity
  onSuccessStackName?: string
  onSuccessScreenName?: string
  abortedProcessStackName?: string
  /** For an identity verification this is the stack to which it returns in any case. */
  abortedProcessScreenName?: string
}
