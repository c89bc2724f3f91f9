/*
 * Makes a token record of its own from the light colour tokens.
 */
import { lightColorTokens } from '../colorTokens'
import { createTokens } from '../createTokens'

export const KuvoV1Light = createTokens(lightColorTokens)
