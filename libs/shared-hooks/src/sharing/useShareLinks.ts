import { getErrorMessage } from '@kuvo/utils'
import { shareText } from './shareText'

export const useShareLinks = () => ({ shareLink })

async function shareLink(message: string) {
  try {
    await shareText(message)
  } catch (error) {
    console.error(`[use-share-files]: Error sharing the link: ${getErrorMessage(error)}`)
  }
}
