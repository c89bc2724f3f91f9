import type { ComponentProps } from 'react'
import type { PdfView as PhoneView } from './PdfView'

/** A browser reads PDFs by itself, though not in a sandboxed frame. */
export const PdfView = ({ uri, title }: ComponentProps<typeof PhoneView>) => (
  <iframe src={uri} title={title} style={{ flex: 1, border: 0 }} />
)
