import type { LegalEntity } from '@kuvo/shared-bff-util-documents'

/** Where the person goes afterwards: a stack, and a screen of it. */
export interface EmailVerificationTargets {
  onSuccessStackName?: string
  onSuccessScreenName?: string
  abortedProcessStackName?: string
  abortedProcessScreenName?: string
}

/** What a caller opens the flow with. `referenceId` is theirs: by it they recognise the outcome. */
export interface EmailVerificationParams extends EmailVerificationTargets {
  referenceId: string
  origin: string
  legalEntity: LegalEntity
}
