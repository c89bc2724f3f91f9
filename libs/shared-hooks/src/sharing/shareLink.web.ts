import type { ShareOutcome } from './shareLink'

/** Browsers copy the link, ready to be pasted. */
export async function shareLink({ link }: { link: string }): Promise<ShareOutcome> {
  await navigator.clipboard.writeText(link)
  return 'copied'
}

export const showFailure = (title: string, message: string) => window.alert(`${title}\n${message}`)
