/*
 * Makes a token record of its own from the dark colour tokens.
 */
import { darkColorTokens } from '../colorTokens'
import { createTokens } from '../createTokens'

export const KuvoV1Dark = createTokens(darkColorTokens)
