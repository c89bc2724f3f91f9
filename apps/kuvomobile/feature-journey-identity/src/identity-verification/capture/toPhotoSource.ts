import { ensureFilePathPrefix } from '@kuvo/util-camera'

export const toPhotoSource = (path: string) => ensureFilePathPrefix(path)
