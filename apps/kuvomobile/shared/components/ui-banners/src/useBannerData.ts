import { CommunicationsHooks } from '@kuvo/data-access-communications'
import { useAuth } from '@kuvo/shared-state'
import { useQuery } from '@tanstack/react-query'
import { createBrazeBanner } from './createBrazeBanner'

/** The campaigns that the engagement service has for this person and this part of the app. */
export function useBannerData({ screenSection }: { screenSection: string }) {
  const { id } = useAuth()
  const { getCachedContentCards, getContentCards } = CommunicationsHooks.useContentCards({})
  return useQuery({
    queryKey: ['ui-banners', id || 'unauthenticated'],
    queryFn: async () => {
      const known = await getCachedContentCards()
      return (known.length > 0 ? known : await getContentCards()).map((item) => createBrazeBanner({ item }))
    },
    select: (banners) => banners.filter((banner) => banner.screenSection === screenSection),
  })
}
