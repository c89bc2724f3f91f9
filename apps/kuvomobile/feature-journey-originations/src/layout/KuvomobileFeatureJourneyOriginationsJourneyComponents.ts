import { Header } from './Header'
import { ScreenLayout } from './ScreenLayout'
import { SecurityInformationCard } from './SecurityInformationCard'

/** What the journey's screens are laid out with. */
export const KuvomobileFeatureJourneyOriginationsJourneyComponents = { ScreenLayout, Header, SecurityInformationCard }
