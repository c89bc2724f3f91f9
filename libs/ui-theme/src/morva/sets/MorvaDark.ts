/*
 * Takes the light colour tokens; DarkTheme reads only its lengths.
 */
import { lightColorTokens } from '../colorTokens'
import { createTokens } from '../createTokens'

export const MorvaDark = createTokens(lightColorTokens)
