export { FeatureJourneyAuthenticatedFCStackNavigator } from './FeatureJourneyAuthenticatedFCStackNavigator'
