import { Auth0Errors } from './Auth0Errors'

/** A failed call to the identity provider. It holds nothing of the request, so it may be logged as it is. */
export class IdentityProviderError extends Error {
  override name = 'IdentityProviderError'

  constructor(
    message: string,
    /** The provider's own code for the failure, such as "invalid_grant". */
    readonly code: string,
    /** Absent when no answer came. */
    readonly status?: number,
  ) {
    super(message)
  }

  /**
   * The provider answered, and the answer was no: asking again in the same way is useless. Its refusals carry a code;
   * a 403 without one comes from something on the way, such as a firewall.
   */
  get isRefusal() {
    const isNo = this.status !== undefined && [400, 401, 403].includes(this.status)
    return isNo && this.code !== '' && this.code !== Auth0Errors.TOO_MANY_REQUESTS
  }
}
