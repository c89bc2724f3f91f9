import { CommunicationsHooks } from '@kuvo/data-access-communications'
import { useApolloClient } from '@kuvo/data-access-graphql'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { usePersonKey } from '@kuvo/shared-feature-marketplace'
import { marketplaceCacheKeys } from '@kuvo/shared-query-cache-keys'
import { delay, getErrorMessage } from '@kuvo/utils'
import { useQuery } from '@tanstack/react-query'
import { getLandingPageLayout, getMarketplaceHomeLayout } from '../home'

type HomeLayout = { screenName?: string; enabled?: boolean }

export function useFetchMarketplaceHomeLayout({ screenName, enabled = true }: HomeLayout = {}) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: marketplaceCacheKeys.homeLayout.detail(usePersonKey(), screenName),
    queryFn: () => getMarketplaceHomeLayout({ gqlClient, input: screenName ? { screenName } : undefined }),
    enabled,
  })
}

export function useFetchLandingPageLayout({
  landingPageId,
  enabled = true,
}: {
  landingPageId: string
  enabled?: boolean
}) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: marketplaceCacheKeys.landingPageLayout.detail(landingPageId, usePersonKey()),
    queryFn: () => getLandingPageLayout({ gqlClient, input: { id: landingPageId } }),
    enabled,
  })
}

const PATIENCE_MS = 4000

type ContentCards = ReturnType<typeof CommunicationsHooks.useContentCards>

/** Cards that are here already, or fresh ones if they come soon. A campaign is never worth an error. */
async function readCards({ getCachedContentCards, getContentCards }: ContentCards) {
  try {
    const cached = await getCachedContentCards()
    if (cached.length > 0) return cached
    return await Promise.race([getContentCards(), delay(PATIENCE_MS).then(() => [])])
  } catch (error) {
    AppSessionMonitor.track('BRAZE_ERROR', { message: getErrorMessage(error) })
    return []
  }
}

export function useFetchSuggestionCampaigns() {
  const contentCards = CommunicationsHooks.useContentCards({})
  const { data, error, isError, isPending, isSuccess } = useQuery({
    queryKey: marketplaceCacheKeys.suggestionCampaigns.all(),
    queryFn: () => readCards(contentCards),
    select: ofSuggestions,
  })
  return { data, error, isError, isPending, isSuccess }
}

const ofSuggestions = (cards: Awaited<ReturnType<typeof readCards>>) =>
  cards.filter(({ extras }) => extras?.screenSection === 'MARKETPLACE_SUGGESTION')
