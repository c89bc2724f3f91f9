import { MarketplaceModuleComponents } from '@kuvo/feature-module-marketplace'
import { HeroBanner } from './home/banner/HeroBanner'
import { Dashboard } from './home/Dashboard'
import { GreetingUser } from './home/GreetingUser'
import { SubsectionProductCarousel } from './home/SubsectionProductCarousel'

/** Parts of the home, for whoever shows them elsewhere too. */
export const JourneyAuthenticatedModuleComponents = {
  get Dashboard() {
    return Dashboard
  },
  get GreetingUser() {
    return GreetingUser
  },
  get HeroBanner() {
    return HeroBanner
  },
  get CountdownTimer() {
    return MarketplaceModuleComponents.CountdownTimer
  },
  get SubsectionProductCarousel() {
    return SubsectionProductCarousel
  },
}
