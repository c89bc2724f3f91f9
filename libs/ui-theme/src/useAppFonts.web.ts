import { fontFamily } from './base/typography'
import { fontFaces } from './fontFaces'

let isAsked = false

/** A browser keeps the words' room until their typeface is there, so that nothing else has to wait for it. */
export function useAppFonts() {
  if (!isAsked) {
    isAsked = true
    for (const { path, weight } of fontFaces) {
      const face = new FontFace(fontFamily.outfit, `url(${path})`, { weight: String(weight) })
      document.fonts.add(face)
      // Without it the system's own typeface has to do.
      face.load().catch(() => {})
    }
  }
  return true
}
