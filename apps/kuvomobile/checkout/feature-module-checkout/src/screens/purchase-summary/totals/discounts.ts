import { getToggleWithConfig, SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { DiscountDetailsType } from '@kuvo/shared-bff-util-documents'
import { useAuth } from '@kuvo/shared-state'
import type { CartTotals } from '../../../data/types'

export type DiscountDetails = NonNullable<CartTotals['discountDetails']>

interface DiscountWords {
  type: DiscountDetails['type']
  summaryText: string
  title: string
  /** "{{date}}" stands for the offer's last day. */
  description: string
}

const offer = (purchase: string) =>
  `¡Aprovecha nuestro descuento exclusivo en tu ${purchase}! La oferta expira el {{date}}.`

export const DEFAULT_DISCOUNT_CONFIG: DiscountWords[] = [
  {
    type: DiscountDetailsType.Bnpl,
    summaryText: 'Descuento adicional pagando con Crédito',
    title: '¡Descuento exclusivo al pagar con Crédito!',
    description: offer('compra'),
  },
  {
    type: DiscountDetailsType.Bnpn,
    summaryText: 'Descuento adicional pagando con Débito',
    title: '¡Descuento exclusivo al pagar con Débito!',
    description: offer('compra'),
  },
  {
    type: DiscountDetailsType.Both,
    summaryText: 'Descuento adicional en tu compra',
    title: '¡Descuento exclusivo en tu compra!',
    description: offer('compra'),
  },
  {
    type: DiscountDetailsType.FirstPurchase,
    summaryText: 'Descuento adicional por tu primera compra',
    title: '¡Descuento exclusivo en tu primera compra!',
    description: offer('primera compra'),
  },
]

/** The words for a discount, which the flag may bring. */
export function useDiscountWords(details?: DiscountDetails | null) {
  // Memoised, the flag would be read once.
  'use no memo'
  const { id } = useAuth()
  const attributes = { client_id: id || 'unknown' }
  const config = getToggleWithConfig(SHOP_FEATURE_TOGGLES.ENABLE_DISCOUNTS_IN_CART, DEFAULT_DISCOUNT_CONFIG, attributes)
  if (!details || !Array.isArray(config)) return undefined
  return config.find(({ type }) => type === details.type)
}

export const signed = (details?: Partial<DiscountDetails> | null) =>
  details?.formattedDiscountAmount ? `- ${details.formattedDiscountAmount}` : ''

export function useDiscountDetails({ discountDetails }: { discountDetails?: DiscountDetails | null }) {
  const words = useDiscountWords(discountDetails)
  const date = discountDetails?.formattedExpiresAt
  return {
    formattedDiscountTitle: words?.title,
    formattedDiscountDescription:
      words && (date ? words.description.replace('{{date}}', date) : undated(words.description)),
    formattedDiscountAmountWithSign: signed(discountDetails),
  }
}

/** Nobody reads of a day that isn't known: the sentence about it is left out. */
const undated = (description: string) =>
  description
    .split(/(?<=[.!?])\s+/)
    .filter((sentence) => !sentence.includes('{{date}}'))
    .join(' ')

/** "$ 12.900", but neither "Por confirmar" nor, with its two points, a million. */
export const hasNumericPrice = (text: string) => /^\d+(\.\d+)?$/.test(text.replace(/[^\d.]/g, ''))
