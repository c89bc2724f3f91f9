export { CHANNELS_LINKS } from './CHANNELS_LINKS'
export { CONFIG_LEGALS } from './CONFIG_LEGALS'
export { CONSUMER_ADVOCATE_DATA } from './CONSUMER_ADVOCATE_DATA'
export { useContactSupport } from './useContactSupport'
