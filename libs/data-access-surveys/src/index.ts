export { SPRIG_EVENTS } from './events'
export { restoreSurveys, type SprigOptions, SprigProvider, suppressSurveys } from './SprigProvider'
