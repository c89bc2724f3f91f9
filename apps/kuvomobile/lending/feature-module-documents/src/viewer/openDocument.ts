import { downloadFile, temporaryPath, unlink } from '@kuvo/shared-hooks'

export interface OpenDocument {
  uri: string
  remove: () => void
}

/** Brings a document to the phone, for as long as it is read. */
export async function fetchDocument(address: string): Promise<OpenDocument> {
  const uri = temporaryPath(`document-${Date.now()}.pdf`)
  const remove = () => void unlink(uri)
  try {
    await downloadFile(address, uri)
  } catch (error) {
    // A part of it may have arrived.
    remove()
    throw error
  }
  return { uri, remove }
}
