import { type CaptureOptions, capture } from './capture'
import { shareTemporaryFile } from './shareTemporaryFile'

export const useCaptureScreen = () => ({ takeCaptureAndShare })

const takeCaptureAndShare = async (options: CaptureOptions = {}) => shareTemporaryFile(await capture(options))
