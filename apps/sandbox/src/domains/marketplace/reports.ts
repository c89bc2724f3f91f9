/*
 * Takes a person's report about a catalogue product and answers whether it was accepted. An
 * unknown product throws, while a competitor's price that isn't lower comes back as a plain
 * refusal, before an e-mail is sent.
 */
import type { Person } from '../../core/domain.ts'
import { notFound } from '../../core/errors.ts'
import { sendMessage } from '../../core/inbox.ts'
import { priceOf, productOf } from './catalogue.ts'

interface Report {
  productId: string
  issueType: string
  reason?: string | null
  competitorPrice?: number | null
}

/** Whoever reports a problem gets it confirmed by e-mail. A lower price has to be one. */
export function reportIssue({ productId, issueType, reason, competitorPrice }: Report, { email }: Person) {
  const product = productOf(productId)
  if (!product) throw notFound('There is no such product')
  // An equal price is refused as well; no price, or 0, skips the comparison.
  if (competitorPrice && competitorPrice >= priceOf(product)) {
    return { success: false, description: 'Ese precio no es más bajo' }
  }
  const problem = [issueType, reason].filter(Boolean).join(', ')
  sendMessage({ to: email, channel: 'email', text: `Recibimos tu reporte sobre ${product.name}: ${problem}` })
  return { success: true, description: 'Recibimos tu reporte' }
}
