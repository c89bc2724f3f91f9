import type { Context } from '../../core/domain.ts'
import { pictureUrl } from '../pictures/address.ts'

type AmountType = 'FIXED' | 'OPEN' | 'CLOSED'

interface Product {
  productId: string
  productType: string
  productDescription: string
  productSegment: string
  amountType: AmountType
  /** What a package costs. */
  amount?: number
  minAmount: number
  maxAmount: number
  allowedAmounts: number[]
  active: boolean
}

export interface Operator {
  companyCode: string
  companyName: string
  icon: string
  products: Product[]
}

const product = (
  productId: string,
  productType: string,
  productDescription: string,
  rest: Pick<Product, 'amountType' | 'minAmount' | 'maxAmount'> & Partial<Product>,
): Product => ({
  productId,
  productType,
  productDescription,
  productSegment: 'PREPAGO',
  allowedAmounts: [],
  active: true,
  ...rest,
})

/** One price, which is also its least and its most: the app offers nothing without limits. */
const pack = (id: string, type: string, description: string, amount: number, rest: Partial<Product> = {}) =>
  product(id, type, description, { amountType: 'FIXED', amount, minAmount: amount, maxAmount: amount, ...rest })

/** Each has other kinds of products. */
export const operators: Operator[] = [
  {
    companyCode: 'movil-andina',
    companyName: 'Móvil Andina',
    icon: 'mountains',
    products: [
      product('ma-saldo', 'RECARGA', 'Recarga de saldo', { amountType: 'OPEN', minAmount: 5000, maxAmount: 100_000 }),
      pack('ma-datos-7', 'DATOS', '6 GB por 7 días', 12_000),
      pack('ma-datos-30', 'DATOS', '25 GB y redes sociales por 30 días', 42_000),
      pack('ma-voz', 'MINUTOS', 'Minutos ilimitados por 15 días', 20_000),
      pack('ma-datos-1', 'DATOS', '500 MB por un día', 2000),
      pack('ma-viejo', 'DATOS', '1 GB por 7 días', 9000, { active: false }),
    ],
  },
  {
    companyCode: 'brisa',
    companyName: 'Brisa',
    icon: 'wind',
    products: [
      product('br-saldo', 'SALDO', 'Saldo para todo', {
        amountType: 'CLOSED',
        minAmount: 5000,
        maxAmount: 50_000,
        allowedAmounts: [5000, 10_000, 20_000, 50_000],
      }),
      pack('br-todo', 'INTERNET', '10 GB y minutos por 20 días', 20_000),
    ],
  },
  {
    companyCode: 'colibri',
    companyName: 'Colibrí Celular',
    icon: 'bird',
    products: [pack('co-datos', 'DATOS', '8 GB por 15 días', 18_000), pack('co-voz', 'VOZ', '200 minutos', 8000)],
  },
]

export const logoOf = ({ icon }: Operator, context: Pick<Context, 'headers'>) => pictureUrl(context, 'logo', icon)

/** Whether this product is sold for so much. */
export function isSoldFor(
  { active, amountType, amount, minAmount, maxAmount, allowedAmounts }: Product,
  wanted: number,
) {
  if (!active || !Number.isInteger(wanted)) return false
  if (amountType === 'FIXED') return wanted === amount
  if (amountType === 'CLOSED') return allowedAmounts.includes(wanted)
  return wanted >= minAmount && wanted <= maxAmount
}
