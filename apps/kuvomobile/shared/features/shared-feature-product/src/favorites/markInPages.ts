export interface Mark<Value = unknown> {
  /** The product's. */
  id: string
  isFavorite: boolean
  previousData: Value
}

type Marked = { id: string; isFavorite?: boolean | null }
type Page = { hits?: Marked[]; products?: Marked[] }

/** Sets a product's mark on every loaded page, of search results or of recommendations; nothing changes in place. */
export function markInPages({ id, isFavorite, previousData }: Mark) {
  const value = previousData as { pages: Page[] }
  const mark = (list?: Marked[]) => list?.map((entry) => (entry.id === id ? { ...entry, isFavorite } : entry))
  const pages = value.pages.map(({ hits, products, ...page }) => ({
    ...page,
    ...(hits && { hits: mark(hits) }),
    ...(products && { products: mark(products) }),
  }))
  return { ...value, pages }
}
