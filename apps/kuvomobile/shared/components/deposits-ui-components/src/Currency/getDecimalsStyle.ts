export const DECIMAL_FONT_SCALE = 0.55
export const DECIMAL_FONT_HEIGHT = 1.55

/** The cents beside an amount whose text has this size, in pixels, and line height, in percent of it. */
export function getDecimalsStyle(fontSize: number | string, lineHeight: number | string) {
  const size = Number.parseFloat(String(fontSize)) * DECIMAL_FONT_SCALE
  return { fontSize: size, lineHeight: (Number.parseFloat(String(lineHeight)) / 100) * size * DECIMAL_FONT_HEIGHT }
}
