import { useOpenIntentions } from '@kuvo/data-access-graphql'
import { useIsFocused } from '@react-navigation/native'

/** What is open, also for a screen that was covered while it changed: those don't draw, and look again when they are back. */
export function useOpenHere<Note>(purpose: string) {
  useIsFocused()
  return useOpenIntentions<Note>(purpose)
}
