import type { OpenDocument } from './openDocument'

export async function fetchDocument(address: string): Promise<OpenDocument> {
  const response = await fetch(address)
  if (!response.ok) throw new Error(`The document’s address answered ${response.status}`)
  // Whatever came, the browser takes it for a document, never for a page.
  const uri = URL.createObjectURL(new Blob([await response.arrayBuffer()], { type: 'application/pdf' }))
  return { uri, remove: () => URL.revokeObjectURL(uri) }
}
