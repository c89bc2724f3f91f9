/** A page's row with the calendar speaks of the end, if there is one; the others may name the only store that counts. */
export function contextOfRow(icon: string, date: string, allyName?: string) {
  if (icon === 'event-upcoming') return date ? undefined : 'undated'
  return allyName ? 'ally' : undefined
}
