/*
 * Takes the light colour tokens; LightTheme reads only its lengths.
 */
import { lightColorTokens } from '../colorTokens'
import { createTokens } from '../createTokens'

export const MorvaLight = createTokens(lightColorTokens)
