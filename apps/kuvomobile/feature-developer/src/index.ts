export { DeveloperPages } from './DeveloperPages'
export { recordSentEvents } from './events/sentEvents'
