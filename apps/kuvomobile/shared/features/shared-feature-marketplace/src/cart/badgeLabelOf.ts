/**
 * Keeps the label to two characters: 0 gives `null`, 9 gives '9', 10 gives '9+'.
 */
export const badgeLabelOf = (itemQuantity: number) =>
  itemQuantity > 0 ? (itemQuantity > 9 ? '9+' : String(itemQuantity)) : null
