export {
  HasSentToAppsFlyerSession,
  RegisterAppsflyerSession,
  SetHasSentToAppsFlyerSession,
} from '@kuvo/data-access-attribution'
export { FeatureJourneyAuthenticatedStackNavigator } from './FeatureJourneyAuthenticatedStackNavigator'
export { HomeFrame } from './home/HomeFrame'
export { JourneyAuthenticatedModuleComponents } from './JourneyAuthenticatedModuleComponents'
