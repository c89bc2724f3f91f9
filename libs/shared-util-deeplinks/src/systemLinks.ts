import { Linking } from 'react-native'

/** The link that opened the app, if one did. */
export const openingLink = () => Linking.getInitialURL()

export function onSystemLink(listener: (link: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
  return () => subscription.remove()
}
