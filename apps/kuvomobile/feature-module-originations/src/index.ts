export { OriginationContext } from './application/OriginationContext'
export { OriginationProvider } from './application/OriginationProvider'
export { routeOf } from './application/routeOf'
export {
  OriginationsModuleAdapters,
  OriginationsModuleComponents,
  OriginationsModuleConstants,
  OriginationsModuleGqlOperations,
  OriginationsModuleHooks,
} from './registries'
