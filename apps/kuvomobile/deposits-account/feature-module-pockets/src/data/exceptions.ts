export const POCKET_CREATION_ERROR = 'Error creating pocket'
export const POCKET_UPDATE_ERROR = 'Error updating pocket'
export const POCKET_DELETION_ERROR = 'Error deleting pocket'

export class CreatePocketException extends Error {
  override name = 'CreatePocketException'

  constructor(cause?: unknown) {
    super(POCKET_CREATION_ERROR, { cause })
  }
}

export class UpdatePocketException extends Error {
  override name = 'UpdatePocketException'

  constructor(cause?: unknown) {
    super(POCKET_UPDATE_ERROR, { cause })
  }
}

export class DeletePocketException extends Error {
  override name = 'DeletePocketException'

  constructor(cause?: unknown) {
    super(POCKET_DELETION_ERROR, { cause: cause || POCKET_DELETION_ERROR })
  }
}

/** The server moves no money, for the reason that is the message. */
export class CreateSelfTransferException extends Error {
  override name = 'CreateSelfTransferException'

  constructor(message?: string | null) {
    super(message || 'Unknown error', { cause: message })
  }
}
