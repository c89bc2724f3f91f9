export { appAround } from './appAround'
export { Place, renderScreen } from './renderScreen'
