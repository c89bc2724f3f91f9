import { authenticateAsync } from 'expo-local-authentication'
import { promptText } from './promptText'

/** The keychain asks only when a value is replaced: the app asks once, and then writes into an empty slot. */
export async function confirmPresence(emptySlot: () => Promise<void>) {
  const result = await authenticateAsync({ promptMessage: promptText() })
  if (!result.success) throw new Error(`Authentication failed: ${result.error.replaceAll('_', ' ')}`)
  await emptySlot()
}
