import { CompleteAll } from './CompleteAll'
import { Incomplete } from './Incomplete'
import { type CardSize, cardWidth } from './sizes'

interface FreeShippingCardProps {
  /** Any other is compact. */
  size?: CardSize | (string & {})
  /** What a cart of this seller must reach; 0 when all of its orders ship for free. */
  baselineMinimumAmount: number
  /** The minimum, ready to read. */
  formattedAmount: string
  formattedRemainingAmount: string
  /** Comes along with the cart's own record; what is missing follows from the other two. */
  remainingAmount?: number
  cartAmount: number
  seller: string
  /** Makes the whole card a button. */
  onPress?: () => void
}

/** How far one seller’s part of the cart is from free shipping. */
export function FreeShippingCard({
  size = 'full',
  baselineMinimumAmount,
  formattedAmount,
  formattedRemainingAmount,
  cartAmount,
  seller,
  onPress,
}: FreeShippingCardProps) {
  const variant = size in cardWidth ? (size as CardSize) : 'compact'
  const shared = { variant, sellerName: seller, onPress }
  if (baselineMinimumAmount === 0) return <CompleteAll {...shared} all />
  if (cartAmount >= baselineMinimumAmount) return <CompleteAll {...shared} />
  if (cartAmount === 0) return <Incomplete {...shared} formatedAmount={formattedAmount} />
  return (
    <Incomplete
      {...shared}
      inProgress
      formatedAmount={formattedRemainingAmount}
      percentage={Math.min(100, (cartAmount / baselineMinimumAmount) * 100)}
    />
  )
}
