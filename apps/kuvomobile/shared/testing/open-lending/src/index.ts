export { openLending } from './openLending'
