export { checkRequests } from './checkRequests'
export { openShop } from './openShop'
