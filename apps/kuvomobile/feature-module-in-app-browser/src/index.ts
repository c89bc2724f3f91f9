export { InAppBrowserModuleComponents, InAppBrowserScreens } from './registries'
