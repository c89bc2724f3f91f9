/** Who waits for a code. */
export interface ScanRequest {
  onRead: (text: string) => void
  onCameraFailure: () => void
}

let waiting: ScanRequest | undefined

/**
 * From the camera to the screen that has opened it. Not by the route or the store: addresses and logs show what is
 * there, and a code holds whatever a stranger has written.
 */
export const scanRequest = {
  open(request: ScanRequest) {
    waiting = request
  },
  /** Whoever takes it answers it, so that of all that a camera reports one code counts. */
  take() {
    const request = waiting
    waiting = undefined
    return request
  },
}
