import { EmbeddedPage } from '@kuvo/ui-components'

interface WebViewProps {
  uri: string
  /** Leaves the site its own header and footer. */
  showHeader?: boolean
}

const frame = ['header', 'footer']

/** A page of a public site. It stays on its host: a link to another one opens outside. */
export const WebView = ({ uri, showHeader = false }: WebViewProps) => (
  <EmbeddedPage uri={uri} without={showHeader ? undefined : frame} />
)
