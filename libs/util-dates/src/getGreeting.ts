/*
 * Greets by the hour in Colombia, wherever the phone is.
 */
import { colombianTime } from './colombianTime'

export function getGreeting() {
  const { hours = 0 } = colombianTime() ?? {}
  if (hours < 12) return 'Buenos días'
  return hours < 19 ? 'Buenas tardes' : 'Buenas noches'
}
