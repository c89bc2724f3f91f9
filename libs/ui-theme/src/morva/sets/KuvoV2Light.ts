/*
 * Spread into kuvoTheme, where it supplies the flat tokens.
 */
import { lightColorTokens } from '../colorTokens'
import { createTokens } from '../createTokens'

export const KuvoV2Light = createTokens(lightColorTokens)
