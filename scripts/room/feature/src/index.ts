export { SamplesScreen } from './screens/Samples/SamplesScreen'
