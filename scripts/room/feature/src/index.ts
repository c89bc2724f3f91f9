export { SamplesScreen } from './SamplesScreen'
