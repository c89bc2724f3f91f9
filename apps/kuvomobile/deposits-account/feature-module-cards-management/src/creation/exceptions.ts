const CARD_CREATION_ERROR = 'Error creating card'
const CARD_STATUS_POLLING_ERROR = 'Timeout: Card status polling exceeded maximum attempts'

export class CreateCardException extends Error {
  override name = 'CreateCardException'
  constructor(cause?: unknown) {
    super(CARD_CREATION_ERROR, { cause })
  }
}

/** The card is still being made. */
export class PollingCardDetailsException extends Error {
  override name = 'PollingCardDetailsException'
  constructor(cause?: unknown) {
    super(CARD_STATUS_POLLING_ERROR, { cause })
  }
}
