/** The server knows no verification for a reference. */
export class IdentityVerificationNotFoundError extends Error {
  override name = 'IdentityVerificationNotFoundError'

  constructor(message = 'Identity verification ID not found') {
    super(message)
  }
}
