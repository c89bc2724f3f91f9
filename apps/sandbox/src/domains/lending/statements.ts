import { randomUUID } from 'node:crypto'
import { colombian, dayText, inMinutes, inMonths } from '../../core/dates.ts'
import { fullName, type Person } from '../../core/person.ts'
import type { Loan } from './loan.ts'

/** The month's last moment is the cut-off date of its statement. */
function cutOffDates(months: number) {
  const today = colombian()
  const firstOfMonth = new Date(Date.UTC(today.getUTCFullYear(), today.getUTCMonth(), 1, 5))
  return Array.from({ length: months }, (_, index) => new Date(inMonths(-index, firstOfMonth).getTime() - 1))
}

/** Of the last two years, each month that ended with something on the credit line; the latest first. */
export const statementDates = (loans: Loan[]) =>
  cutOffDates(24).filter((cutOff) => loans.some(({ originationDate }) => originationDate < cutOff))

const shared = new Map<string, { expires: Date; pdf: Buffer }>()

export const SHARED_PATH = '/documents/document.pdf'

/** The address of a document that whoever knows it may read for five minutes. */
export function share(pdf: Buffer, headers: Headers) {
  const signature = randomUUID()
  shared.set(signature, { expires: inMinutes(5), pdf })
  return `http://${headers.get('host')}${SHARED_PATH}?signature=${signature}`
}

export function readShared(signature = '') {
  const document = shared.get(signature)
  return document && document.expires.getTime() > Date.now() ? document.pdf : undefined
}

export const statementOf = (person: Person, cutOff: Date, lines: string[]) =>
  pdf(['Extracto de tu crédito Kuvo', fullName(person), `Fecha de corte: ${dayText(cutOff)}`, '', ...lines])

/** One page of text. */
export function pdf(lines: string[]) {
  const escaped = lines.map((line) => `(${line.replace(/[\\()]/g, '\\$&')}) Tj T*`).join('\n')
  const content = Buffer.from(`BT /F1 14 Tf 60 760 Td 24 TL\n${escaped}\nET`, 'latin1')
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content.toString('latin1')}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ]
  let text = '%PDF-1.4\n'
  const offsets = objects.map((object, index) => {
    const offset = text.length
    text += `${index + 1} 0 obj\n${object}\nendobj\n`
    return `${String(offset).padStart(10, '0')} 00000 n \n`
  })
  const start = text.length
  text += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`
  text += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${start}\n%%EOF\n`
  return Buffer.from(text, 'latin1')
}
