/*
 * Works out the cards that lead from a benefit to the shop and what each does when pressed. A
 * fixed list names the texts, icon, event and route of each way; the hook looks up the routes in
 * the current navigation state, drops those it can't find and gives the others a handler that
 * reports the event and then navigates. The order of the list is that of the cards, on which
 * BenefitsDashboard relies when it shows two alone.
 */
import { ampli } from '@kuvo/data-access-analytics'
import type { RedirectionCard } from '@kuvo/ui-components'
import { FeatureJourneyAuthenticatedCfRoutes, FeatureMarketplaceRoutes, toTarget, wayTo } from '@kuvo/util-navigation'
import { NavigationContainerRefContext } from '@react-navigation/native'
import { type ComponentProps, use } from 'react'
import { useTranslation } from 'react-i18next'

export const NavigationRoute = {
  MARKETPLACE_MAIN: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN,
  MARKETPLACE_SUGGESTIONS: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU,
  MARKETPLACE_SEARCH: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS,
  MARKETPLACE_CATEGORIES: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_CATEGORIES,
  FAVORITES_MAIN: FeatureMarketplaceRoutes.FEATURE_MODULE_FAVORITES_MAIN,
  AUTHENTICATED_HOME: FeatureJourneyAuthenticatedCfRoutes.HOME,
} as const

/**
 * `satisfies` checks each name against the methods of `ampli` while `as const` keeps the literals,
 * so `ampli[event]` below is typed and a misspelt event doesn't compile.
 */
export const AnalyticsEvent = {
  EXPLORE_PRODUCTS: 'selectExploreProducts',
  EXPLORE_STORES: 'selectExploreStores',
  ALL_FAVORITES: 'selectAllFavorites',
  ALL_CATEGORIES: 'selectAllCategories',
} as const satisfies Record<string, keyof typeof ampli>

export const MARKETPLACE_FILTER_SOURCE = { STORE: 'STORE' } as const

type GridItem = ComponentProps<typeof RedirectionCard>

interface Way {
  /**
   * Begins the keys of the texts: `products` reads `products.text` and `products.title`. The
   * titles must differ, as the grid uses them as React keys.
   */
  key: string
  iconName: string
  event: (typeof AnalyticsEvent)[keyof typeof AnalyticsEvent]
  route: string
  params?: Record<string, unknown>
}

/**
 * Products and stores share one route and differ in the screen nested in `params`, so they are
 * found together or not at all.
 */
const ways: Way[] = [
  {
    key: 'products',
    iconName: 'bag',
    event: AnalyticsEvent.EXPLORE_PRODUCTS,
    route: NavigationRoute.MARKETPLACE_MAIN,
    params: { screen: NavigationRoute.MARKETPLACE_SUGGESTIONS },
  },
  {
    key: 'stores',
    iconName: 'storefront',
    event: AnalyticsEvent.EXPLORE_STORES,
    route: NavigationRoute.MARKETPLACE_MAIN,
    params: { screen: NavigationRoute.MARKETPLACE_SEARCH, params: { filterSource: MARKETPLACE_FILTER_SOURCE.STORE } },
  },
  {
    key: 'categories',
    iconName: 'tag',
    event: AnalyticsEvent.ALL_CATEGORIES,
    route: NavigationRoute.MARKETPLACE_CATEGORIES,
  },
  {
    key: 'favorites',
    iconName: 'heart',
    event: AnalyticsEvent.ALL_FAVORITES,
    route: NavigationRoute.FAVORITES_MAIN,
  },
]

/** Where a benefit can be used or earned: products, then stores, then more. Not every journey has all of them. */
export function useBenefitsDashboard(): { gridItems: GridItem[] } {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.dashboard' })
  // The container is asked, not the nearest navigator, because the search needs the state of the
  // whole tree. Outside a container this is undefined and there are no cards, where
  // `useNavigation` would throw.
  const container = use(NavigationContainerRefContext)
  // A snapshot from the time of rendering: a later change of the state shows once the component
  // renders again.
  const state = container?.getRootState()
  return {
    gridItems: ways.flatMap(({ key, iconName, event, route, params }) => {
      // The shop lies in a tab beside this page.
      const way = state && wayTo(route, state)
      // An empty array adds nothing in `flatMap`; returning undefined would leave an undefined
      // entry among the cards.
      if (!way) return []
      const redirect = () => {
        ampli[event]()
        const target = toTarget(way, params)
        container?.navigate(target.name, target.params)
      }
      return { iconName, text: t(`${key}.text`), title: t(`${key}.title`), redirect }
    }),
  }
}
