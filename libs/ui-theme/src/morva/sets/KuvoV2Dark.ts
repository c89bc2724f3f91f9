/*
 * Takes the light colour tokens, so its values equal KuvoV2Light's.
 */
import { lightColorTokens } from '../colorTokens'
import { createTokens } from '../createTokens'

export const KuvoV2Dark = createTokens(lightColorTokens)
