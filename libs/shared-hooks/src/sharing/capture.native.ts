import { captureRef, captureScreen } from 'react-native-view-shot'
import type { CaptureOptions } from './capture'

/** Takes a picture of the screen and gives its path. */
export const capture = ({ format = 'jpg', quality = 0.8, part }: CaptureOptions) =>
  part ? captureRef(part, { format, quality }) : captureScreen({ format, quality })
