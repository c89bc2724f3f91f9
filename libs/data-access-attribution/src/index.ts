export { AppsFlyerService } from './AppsFlyerService'
export {
  HasSentToAppsFlyerSession,
  RegisterAppsflyerSession,
  registerAttributionOnce,
  SetHasSentToAppsFlyerSession,
} from './attributionSession'
