import type { Picked, Variation } from '@kuvo/feature-module-product'
import type { SearchFilter } from '@kuvo/shared-state'

/**
 * A size or colour by which somebody has searched is chosen already. Between two of them they choose at the product:
 * "talla" and "colores" are the filters for what an item calls "Talla" and "Color".
 */
export function pickedBy(
  filters: readonly SearchFilter[],
  items: readonly { variations?: readonly Pick<Variation, 'label'>[] | null }[],
): Picked {
  const picked: Picked = {}
  for (const { label } of items.flatMap(({ variations }) => variations ?? [])) {
    const [only, another] = filters.filter(({ key }) => key.startsWith(label.toLowerCase()))
    if (only && !another) picked[label] = only.value
  }
  return picked
}
