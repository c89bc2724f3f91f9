import type { DocumentNode } from 'graphql'
import { type DocumentsByText, texts } from './generated/texts'
import { lazyDocument } from './lazyDocument'

const wholeTexts = new Map(texts.map(([text, fragments]) => [text, text + fragments]))
const documents = new Map<string, DocumentNode>()

/** The typed document of exactly this text; an empty object for a text that the generator hasn't seen. */
export function gql<Text extends string>(text: Text) {
  const whole = wholeTexts.get(text)
  const document = documents.get(text) ?? (whole === undefined ? {} : lazyDocument(whole))
  if (whole !== undefined) documents.set(text, document as DocumentNode)
  return document as Text extends keyof DocumentsByText ? DocumentsByText[Text] : Record<never, never>
}
