/*
 * Joins MorvaLight's lengths to the light colours, which kuvoTheme takes as its default.
 */
import { createTheme } from './createTheme'
import { MorvaLight } from './sets/MorvaLight'
import { createLightColors } from './themeColors'

export const LightTheme = createTheme(MorvaLight, createLightColors())
