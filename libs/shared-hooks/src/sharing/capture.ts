import type { RefObject } from 'react'
import type { HostInstance } from 'react-native'
import { captureRef, captureScreen } from 'react-native-view-shot'
import { downloadFile, temporaryPath } from './files'

export type CaptureOptions = {
  format?: 'jpg' | 'png'
  quality?: number
  /** Only this part, with what has to be scrolled to. Without it, what is on the screen. */
  part?: RefObject<HostInstance | null>
}

/** Takes a picture of the screen and gives its path. */
export async function capture({ format = 'jpg', quality = 0.8, part }: CaptureOptions) {
  const path = temporaryPath(`Kuvo.${format}`)
  const options = { format, quality, result: 'data-uri' } as const
  const whole = document.head.appendChild(document.createElement('style'))
  // Texts are measured wider for the picture than they are: of those that just fit, the end would be missing.
  whole.textContent = '* { text-overflow: clip !important }'
  try {
    await downloadFile(await (part ? captureRef(part, options) : captureScreen(options)), path)
  } finally {
    whole.remove()
  }
  return path
}
