export { fakeServer, settled } from './fakeServer'
export type { SentRequest } from './readRequest'
