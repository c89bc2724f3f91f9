// Written with file endings, so that Node reads this library as it is when a build checks its settings.

export { Contacts } from './Contacts.ts'
export { checkEnvironment } from './checkEnvironment.ts'
export { Envs } from './Envs.ts'
export { Installation } from './Installation.ts'
export { isAllowedWebPage, isSandbox, type WebPageHosts } from './isAllowedWebPage.ts'
export { listOf } from './listOf.ts'
export { originOf } from './originOf.ts'
