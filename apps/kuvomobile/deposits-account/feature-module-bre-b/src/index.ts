export { BreBHooks } from './data-access/BreBHooks'
