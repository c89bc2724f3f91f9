import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { CartItemState } from '../../cart/stock'
import type { SellerGroup } from '../../data/types'
import { useFetchCartSummary } from './useFetchCartSummary'
import { useUpdateCartItems } from './useUpdateCartItems'

const none: string[] = []

/** What can be lowered to what is left. Where nothing is left, or nobody knows, the item stays as it is. */
const lowerable = (groups: SellerGroup[] | undefined) =>
  (groups ?? []).flatMap(({ items }) =>
    items.flatMap(({ itemId, state, quantity, offer }) => {
      const left = offer?.availableQuantity ?? 0
      return state === CartItemState.INSUFFICIENT_STOCK && left > 0 && left < quantity
        ? [{ itemId, quantity: left }]
        : []
    }),
  )

/** Lowers what somebody wants more of than there is, and names what was really lowered. */
export function useItemsExceededMaxQuantity() {
  const cart = useFetchCartSummary().data?.cart
  const { mutateAsync, isPending } = useUpdateCartItems()
  const [exceededAvailableStock, setExceededAvailableStock] = useState(false)
  const [exceededAvailableStockItemIds, setItemIds] = useState(none)
  const tried = useRef(new Set<string>())

  const lower = useEffectEvent(async () => {
    const short = lowerable(cart?.itemsBySeller)
    const nameOf = ({ itemId, quantity }: (typeof short)[number]) => `${itemId}/${quantity}`
    const items = short.filter((item) => !tried.current.has(nameOf(item)))
    // What was refused once would be asked for without end; what has recovered may run short again.
    tried.current = new Set(short.map(nameOf))
    if (items.length === 0) return
    try {
      // In one request: of several answers at once, an old one may come last.
      await mutateAsync(items)
      setItemIds(items.map(({ itemId }) => itemId))
      setExceededAvailableStock(true)
    } catch {
      // Reported already; the item shows that there are fewer.
    }
  })
  useEffect(() => {
    if (cart && !isPending) void lower()
  }, [cart, isPending])

  return { exceededAvailableStock, setExceededAvailableStock, exceededAvailableStockItemIds }
}
