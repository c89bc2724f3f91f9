import { getToggleWithConfig, SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useAuth } from '@kuvo/shared-state'
import { useEffect, useMemo, useState } from 'react'
import {
  extractClientRecommendationsByScreenName,
  type ScreenRecommendations,
  verifyClientRecommendationsConfig,
} from './clientRecommendations'

const none: ScreenRecommendations[] = []

interface Place {
  screenName: string
  /** The flag whose configuration lists the carousels. */
  toggleName?: string
}

/** Which carousels of recommendations a screen shows: the flag service says so for each client. */
export function useClientRecommendationsManager({
  screenName,
  toggleName = SHOP_FEATURE_TOGGLES.ENABLE_MARKETPLACE_CLIENT_RECOMMENDATIONS,
}: Place) {
  const { id, isLoggedIn } = useAuth()
  const [configuration, setConfiguration] = useState<ScreenRecommendations[]>()
  const isSettled = typeof isLoggedIn === 'boolean' && (!isLoggedIn || Boolean(id))

  useEffect(() => {
    if (!isSettled) return
    const read = getToggleWithConfig(toggleName, none, { client_id: id || 'unknown' })
    setConfiguration(Array.isArray(read) ? read : none)
  }, [id, isSettled, toggleName])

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
