import type { ComponentProps } from 'react'
import type { PdfView as PhoneView } from './PdfView'

/** A browser reads PDFs by itself, though not in a sandboxed frame. Its bar would repeat the page's own. */
export const PdfView = ({ uri, title }: ComponentProps<typeof PhoneView>) => (
  <iframe src={`${uri}#toolbar=0`} title={title} style={{ flex: 1, border: 0 }} />
)
