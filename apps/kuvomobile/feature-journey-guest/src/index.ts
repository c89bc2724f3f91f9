export { FeatureJourneyGuestStackNavigator } from './FeatureJourneyGuestStackNavigator'
