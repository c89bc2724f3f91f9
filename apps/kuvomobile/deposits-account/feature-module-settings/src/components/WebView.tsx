import { EmbeddedPage } from '@kuvo/ui-components'

/** A public page inside the app. It stays on its host: a link to another one opens outside. */
export const WebView = ({ uri }: { uri: string }) => <EmbeddedPage uri={uri} />
