export { DeveloperPages } from './DeveloperPages'
