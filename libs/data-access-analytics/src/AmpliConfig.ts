import { AmplitudeInitializer } from './AmplitudeInitializer'
import { AmplitudePropsConfigurator } from './AmplitudePropsConfigurator'

export const AmpliConfig = { AmplitudePropsConfigurator, AmplitudeInitializer }
