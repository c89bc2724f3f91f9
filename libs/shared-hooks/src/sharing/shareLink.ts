import { isAndroid } from '@kuvo/utils'
import { Alert, Share } from 'react-native'

interface Shared {
  title: string
  message: string
  link: string
}

export type ShareOutcome = 'shared' | 'closed' | 'copied'

/** Opens the share sheet. Closing it is no failure, however a phone tells of that. */
export async function shareLink({ title, message, link }: Shared): Promise<ShareOutcome> {
  try {
    // Android shares the message alone.
    const content = isAndroid ? { title, message: `${message} ${link}` } : { title, message, url: link }
    const { action } = await Share.share(content)
    return action === Share.dismissedAction ? 'closed' : 'shared'
  } catch (error) {
    if (error instanceof Error && wasClosed(error)) return 'closed'
    throw error
  }
}

const wasClosed = ({ name, message }: Error) =>
  name === 'AbortError' || /did not share|cancel|dismiss|abort/i.test(message)

export const showFailure = (title: string, message: string) => Alert.alert(title, message)
