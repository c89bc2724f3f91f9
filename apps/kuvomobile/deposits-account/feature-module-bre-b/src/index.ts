export { BreBNavigation } from './BreBNavigation'
export { BreBHooks } from './data-access/BreBHooks'
