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
  await downloadFile(await (part ? captureRef(part, options) : captureScreen(options)), path)
  return path
}
