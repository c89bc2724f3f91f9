import type { StartIdentityVerificationInput } from '@kuvo/shared-bff-util-documents'

/** What a flow says to have somebody's identity verified, and the screen to which they come back afterwards. */
export interface StartVerificationProcessProps extends Omit<StartIdentityVerificationInput, 'user'> {
  /** Whoever is logged in, unless said otherwise. */
  user?: StartIdentityVerificationInput['user']
  originStackNavigator?: string
  callbackScreenName?: string
}
