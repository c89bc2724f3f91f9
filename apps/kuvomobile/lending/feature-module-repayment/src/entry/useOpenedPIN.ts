import { useKuvoRoute } from '@kuvo/util-navigation'
import type { SavedPIN } from '../data/savedPIN'

/** The PIN with which the app opened a screen. A link can bring no more than a text, and no PIN. */
export function useOpenedPIN() {
  const pin = useKuvoRoute<{ corresponsalPINStatus: SavedPIN | string }>().params?.corresponsalPINStatus
  return typeof pin === 'object' ? pin : undefined
}
