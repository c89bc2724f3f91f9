import { DEEPLINK_APP_PREFIX } from '@kuvo/shared-util-deeplinks'

/** The screen that a link of the app names, as it is written there; empty for any other address. */
export function getScreenNameFromUrl(link: string) {
  const parameters = link
    .replace(DEEPLINK_APP_PREFIX, '')
    .split('&')
    .map((pair): [string, string] => {
      const [name = '', value = ''] = pair.split('=')
      return [name, value]
    })
  return new Map(parameters).get('screenName') ?? ''
}
