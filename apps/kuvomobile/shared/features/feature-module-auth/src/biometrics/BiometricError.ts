import type { BiometricErrorCode } from './vocabulary'

export class BiometricError extends Error {
  override name = 'BiometricError'

  constructor(readonly code: BiometricErrorCode) {
    super(code)
  }
}
