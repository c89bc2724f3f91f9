import type { CartPackage } from '../data/types'
import { CartItemState } from './stock'

/** What will be sent, package by package. */
export const packagesToSend = (packages: readonly CartPackage[] = []) =>
  packages
    .map((each) => ({
      ...each,
      items: each.items.filter(({ isSelected, state }) => isSelected && state === CartItemState.AVAILABLE),
    }))
    .filter(({ items }) => items.length > 0)

export const hasDelivery = ({ options }: Pick<CartPackage, 'options'>) => options.some(({ selected }) => selected)
