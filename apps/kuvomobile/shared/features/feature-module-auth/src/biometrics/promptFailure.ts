import { getErrorMessage } from '@kuvo/utils'
import { BiometricError } from './BiometricError'
import { mapAuthenticationError } from './mapping'

/** What went wrong with the phone's prompt. Android has words of its own for what the mapping knows. */
export function promptFailure(error: unknown) {
  const message = getErrorMessage(error).toLowerCase().replace('no biometrics enrolled', 'not enrolled')
  return new BiometricError(mapAuthenticationError({ message }))
}
