interface Offer {
  price?: number
  listPrice?: number
  discountPercentage?: number
}

/** A product's price in the words of analytics. */
export const offerFacts = ({ price, listPrice, discountPercentage }: Offer) => ({
  productDiscountPercentageFlag: (discountPercentage ?? 0) > 0,
  productDiscountPercentage: discountPercentage,
  productFullPrice: listPrice,
  productPriceWithDiscount: price,
})
