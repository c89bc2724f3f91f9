/** From the night of the candles to Epiphany. */
export function isChristmas(now = new Date()) {
  const day = now.getMonth() * 100 + now.getDate()
  return day >= 1107 || day <= 6
}
