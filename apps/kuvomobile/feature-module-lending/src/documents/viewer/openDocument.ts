import { File, Paths } from 'expo-file-system'

export interface OpenDocument {
  uri: string
  remove: () => void
}

/** Brings a document to the phone, for as long as it is read. */
export async function fetchDocument(address: string): Promise<OpenDocument> {
  const file = new File(Paths.cache, `document-${Date.now()}.pdf`)
  await File.downloadFileAsync(address, file)
  return { uri: file.uri, remove: () => file.exists && file.delete() }
}
