/** "01:05"; minutes go on past 60. */
export function formatSecondsToTimer(seconds: number) {
  // Whole seconds first: 59.9 gives "00:59", and anything negative "00:00".
  const whole = Math.max(0, Math.floor(seconds))
  return [whole / 60, whole % 60].map((part) => String(Math.floor(part)).padStart(2, '0')).join(':')
}
