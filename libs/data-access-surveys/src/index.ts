export { SPRIG_EVENTS } from './events'
export { restoreSurveys, SprigProvider, suppressSurveys } from './SprigProvider'
