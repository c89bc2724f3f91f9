import { NavigationButton } from '@kuvo/deposits-ui-components'
import { PocketsActions } from './detail/PocketsActions'
import { PocketsBanner } from './detail/PocketsBanner'
import { Layout } from './layout/Layout'

/** What a pocket's page is put together from. */
export const Components = {
  NavigationButton,
  PocketsActions,
  PocketsBanner,
  PocketsHeader: Layout.Header,
  PocketsLayout: Layout.Wrapper,
}
