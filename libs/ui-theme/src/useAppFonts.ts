import { useFonts } from 'expo-font'
import { fontFamily } from './base/typography'
import { fontFaces } from './fontFaces'

/** True once text may be drawn: the typeface is there, or it failed and the system's own has to do. */
export function useAppFonts() {
  const [isLoaded, error] = useFonts([{ fontFamily: fontFamily.outfit, fontDefinitions: fontFaces }])
  return isLoaded || error !== null
}
