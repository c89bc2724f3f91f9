import { captureScreen } from 'react-native-view-shot'
import { downloadFile, temporaryPath } from './files'

export type CaptureOptions = { format?: 'jpg' | 'png'; quality?: number }

/** Takes a picture of the screen and gives its path. */
export async function capture({ format = 'jpg', quality = 0.8 }: CaptureOptions) {
  const path = temporaryPath(`Kuvo.${format}`)
  await downloadFile(await captureScreen({ format, quality, result: 'data-uri' }), path)
  return path
}
