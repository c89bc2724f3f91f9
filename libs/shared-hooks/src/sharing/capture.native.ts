import { File } from 'expo-file-system'
import { captureRef, captureScreen } from 'react-native-view-shot'
import type { CaptureOptions } from './capture'
import { temporaryPath } from './files'

/** Takes a picture of the screen and gives its path, among what is deleted after a while. */
export async function capture({ format = 'jpg', quality = 0.8, part }: CaptureOptions) {
  const picture = new File(await (part ? captureRef(part, { format, quality }) : captureScreen({ format, quality })))
  const path = temporaryPath(`Kuvo.${format}`)
  await picture.move(new File(path), { overwrite: true })
  return path
}
