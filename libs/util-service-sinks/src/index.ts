export { askService, type OutsideService, sendToService, serviceAddress } from './sinks'
