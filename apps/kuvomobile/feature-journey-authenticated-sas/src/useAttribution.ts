import { registerAttributionOnce } from '@kuvo/data-access-attribution'
import { useApolloClient } from '@kuvo/data-access-graphql'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { afterFirstScreen } from '@kuvo/utils'
import { useEffect } from 'react'

/** Tells the backend once with which installation a client came. Marketing waits for the client's own screens. */
export function useAttribution() {
  const gqlClient = useApolloClient()
  useEffect(() => {
    afterFirstScreen()
      .then(() => registerAttributionOnce(gqlClient))
      .catch((error) => AppSessionMonitor.captureException(error))
  }, [gqlClient])
}
