import { getToggleWithConfig, SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useAuth } from '@kuvo/shared-state'
import { useEffect, useMemo, useState } from 'react'
import {
  extractClientRecommendationsByScreenName,
  type ScreenRecommendations,
  verifyClientRecommendationsConfig,
} from './clientRecommendations'

const none: ScreenRecommendations[] = []

/** Which carousels of recommendations a screen shows: the flag service says so for each client. */
export function useClientRecommendationsManager({ screenName }: { screenName: string }) {
  const { id, isLoggedIn } = useAuth()
  const [configuration, setConfiguration] = useState<ScreenRecommendations[]>()
  const isSettled = typeof isLoggedIn === 'boolean' && (!isLoggedIn || Boolean(id))

  useEffect(() => {
    if (!isSettled) return
    const name = SHOP_FEATURE_TOGGLES.ENABLE_MARKETPLACE_CLIENT_RECOMMENDATIONS
    const read = getToggleWithConfig(name, none, { client_id: id || 'unknown' })
    setConfiguration(Array.isArray(read) ? read : none)
  }, [id, isSettled])

  const recommendations = useMemo(
    () => extractClientRecommendationsByScreenName({ data: configuration, screenName })?.recommendations ?? null,
    [configuration, screenName],
  )
  const isLoading = configuration === undefined
  useEffect(() => {
    if (!isLoading) verifyClientRecommendationsConfig({ recommendations, screenName })
  }, [isLoading, recommendations, screenName])

  return { isLoading, isFeatureEnabled: isLoading || configuration.length > 0, recommendations }
}
