/** Turns a token in percent of the font size into a length for a style: "100px" of a "40px" font is 40. */
export const fontUnitPercentageToPixels = (value: string, fontSize: string) =>
  (Number.parseFloat(value) * Number.parseFloat(fontSize)) / 100
