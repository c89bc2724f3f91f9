// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { useShoppingIntent } from './useShoppingIntent'
export { SI_CHANNEL, SI_SOURCE } from './vocabulary'
