export { FeatureJourneyAuthenticatedStackNavigator } from './FeatureJourneyAuthenticatedStackNavigator'
