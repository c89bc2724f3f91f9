export { fakeServer } from './fakeServer'
export type { SentRequest } from './readRequest'
