export { Logger } from './Logger'
export { LogManager } from './LogManager'
