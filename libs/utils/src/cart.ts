export type CartItem = { quantity?: number | null; offer?: { priceAmount?: number | null } | null }
export type CartSeller = { ally?: { slug?: string | null } | null; items?: (CartItem | null)[] | null }

export const calculateCartSellerTotal = (items?: (CartItem | null | undefined)[] | null) =>
  (items ?? []).reduce((total, item) => total + (item?.quantity ?? 0) * (item?.offer?.priceAmount ?? 0), 0)

export const findCartSellerBySlug = <Seller extends CartSeller>(sellers: Seller[] | null | undefined, slug: string) =>
  slug ? sellers?.find((seller) => seller.ally?.slug === slug) : undefined
