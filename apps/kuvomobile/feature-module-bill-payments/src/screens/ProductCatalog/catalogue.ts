import { TopUpProductCategory } from '../../data/enumerations'
import type { TopUpProduct } from '../../data/topUps'

const { RECARGA, SALDO, DATO, DATA, INTERNET, MINU, VOZ } = TopUpProductCategory

export type Group = 'balance' | 'data' | 'calls' | 'other'

/** "Recarga de datos" is a package of data: what it is for says more than that it's a top-up. */
const groups: [Group, TopUpProductCategory[]][] = [
  ['data', [DATO, DATA, INTERNET]],
  ['calls', [MINU, VOZ]],
  ['balance', [RECARGA, SALDO]],
]

/** By its type, or else by what it's called. */
function groupOf({ amountType, productType, productDescription }: TopUpProduct): Group {
  if (amountType === 'OPEN') return 'balance'
  for (const text of [productType, productDescription]) {
    const words = (text ?? '').toUpperCase()
    const found = groups.find(([, categories]) => categories.some((category) => words.includes(category)))
    if (found) return found[0]
  }
  return 'other'
}

/** One product for one amount. */
export interface Offer {
  productId: string
  name: string
  amount: number
}

/** Offered where any amount will do. */
const usualAmounts = [5000, 10_000, 20_000, 30_000, 50_000, 100_000]

export const isWithin = (amount: number, { minAmount, maxAmount }: TopUpProduct) =>
  amount >= (minAmount ?? 0) && amount <= (maxAmount ?? Number.POSITIVE_INFINITY)

function amountsOf(product: TopUpProduct) {
  if (product.amountType === 'OPEN') return usualAmounts.filter((amount) => isWithin(amount, product))
  return (product.amountType === 'FIXED' ? [product.amount] : (product.allowedAmounts ?? [])).filter(
    (amount): amount is number => typeof amount === 'number',
  )
}

const offerOf = ({ productId, productDescription: name }: TopUpProduct, amount: number): Offer => ({
  productId,
  name,
  amount,
})

const offersOf = (products: TopUpProduct[]) =>
  products
    .flatMap((product) => amountsOf(product).map((amount) => offerOf(product, amount)))
    .sort((a, b) => a.amount - b.amount)

/** Balance is the same whichever product brings it: one offer for each amount. */
export const balanceOffers = (products: TopUpProduct[]) =>
  offersOf(products.filter((product) => groupOf(product) === 'balance')).filter(
    ({ amount }, index, all) => all.findIndex((other) => other.amount === amount) === index,
  )

/** The product with which one tops up any amount, if the operator has one. */
export const openProductOf = (products: TopUpProduct[]) => products.find(({ amountType }) => amountType === 'OPEN')

export const packagesOf = (products: TopUpProduct[]) =>
  (['data', 'calls', 'other'] as const)
    .map((group) => ({ group, offers: offersOf(products.filter((product) => groupOf(product) === group)) }))
    .filter(({ offers }) => offers.length > 0)

/** What an earlier top-up of this amount may have been. */
export function offersFor(products: TopUpProduct[], amount: number) {
  const open = openProductOf(products)
  const balance = balanceOffers(products).filter((offer) => offer.amount === amount)
  const packages = packagesOf(products).flatMap(({ offers }) => offers.filter((offer) => offer.amount === amount))
  const isOpen = balance.length === 0 && open && isWithin(amount, open)
  return { balance: isOpen ? offerOf(open, amount) : balance[0], packages }
}
