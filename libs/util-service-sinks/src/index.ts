export { askService, sendToService, serviceAddress } from './sinks'
