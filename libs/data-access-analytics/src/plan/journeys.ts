import { event, type Properties } from './event'

/** Screens, tabs and what the homes share. */
export const journeyEvents = {
  /** `params` are the route's; screens add what tells their state. */
  viewScreen: event<{ screenName: string; params?: object } & Properties>(),
  componentFinishRender: event<{ screenName: string; timeToCompletion: number }>(),
  selectNavBar: event<{ currentTab: string; selectedTab: string; screenName: string }>(),
  selectExploreProducts: event(),
  selectAllFavorites: event(),
  selectCloseScreen: event(),
  selectMyPurchases: event(),
  selectNequiAccount: event(),
  selectSeasonalHero: event(),
  viewModal: event(),
  viewOnboardingStarted: event(),
}
