import { type DocumentNode, type Kind, parse } from 'graphql'

/** A document that is parsed when its definitions are first read. */
export const lazyDocument = (text: string): DocumentNode => ({
  kind: 'Document' as Kind.DOCUMENT,
  get definitions() {
    const { definitions: value } = parse(text, { noLocation: true })
    // Like a parsed document's: the client changes copies of it.
    Object.defineProperty(this, 'definitions', { value, enumerable: true, writable: true, configurable: true })
    return value
  },
})
