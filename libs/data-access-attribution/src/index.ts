export { AppsFlyerService } from './AppsFlyerService'
