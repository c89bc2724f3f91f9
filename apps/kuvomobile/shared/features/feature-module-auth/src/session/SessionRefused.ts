/** The session can't go on: tokens are missing, or the provider or the backend refused them. */
export class SessionRefused extends Error {
  override name = 'SessionRefused'

  constructor(
    message: string,
    readonly status?: number,
  ) {
    super(message)
  }
}
