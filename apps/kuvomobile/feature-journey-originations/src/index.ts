export { OriginationsStackNavigator } from './OriginationsStackNavigator'
export { ORIGINATIONS_STAGES, OriginationsScreens, OriginationsStages } from './stages'
