import { EmbeddedPage } from '@kuvo/ui-components'

/** The site’s own frame and its cookie notice have no place inside the app. */
const frame = ['header', 'footer', 'hs-cookie-notification-position-bottom']

export const BasicWebView = ({ uri }: { uri: string }) => (uri ? <EmbeddedPage uri={uri} without={frame} /> : null)
