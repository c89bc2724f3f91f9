import { ensureGivenPrefix } from './ensureGivenPrefix'

/** Some cameras answer a bare path, which pictures can't be drawn from. */
export const ensureFilePathPrefix = (path: unknown) => ensureGivenPrefix(path, 'file://')
