/*
 * Joins MorvaDark's lengths to the dark colours; that set's colour tokens aren't read.
 */
import { createTheme } from './createTheme'
import { MorvaDark } from './sets/MorvaDark'
import { createDarkColors } from './themeColors'

export const DarkTheme = createTheme(MorvaDark, createDarkColors())
