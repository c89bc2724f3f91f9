/*
 * Names the colour tokens that a look table may refer to.
 */
import type { ColorTokens } from '@kuvo/ui-theme'

export type ColorToken = keyof ColorTokens
