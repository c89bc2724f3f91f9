export { CHANNELS_LINKS } from './CHANNELS_LINKS'
export { useContactSupport } from './useContactSupport'
