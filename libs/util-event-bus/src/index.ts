export { EventBusManager } from './EventBusManager'
export { useEventListener } from './useEventListener'
