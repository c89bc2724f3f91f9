export {
  HasSentToAppsFlyerSession,
  RegisterAppsflyerSession,
  SetHasSentToAppsFlyerSession,
} from '@kuvo/data-access-attribution'
export { FeatureJourneyAuthenticatedStackNavigator } from './FeatureJourneyAuthenticatedStackNavigator'
export { JourneyAuthenticatedModuleComponents } from './JourneyAuthenticatedModuleComponents'
