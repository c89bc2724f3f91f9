import { useState } from 'react'

const firstPage = 1

/** Pages of a list, counted from 1. An empty list has one empty page. */
export function usePagination<Item>(list: readonly Item[] | null | undefined, pageSize: number) {
  const [wanted, goToPage] = useState(firstPage)
  const items = list ?? []
  const lastPage = Math.max(Math.ceil(items.length / pageSize), firstPage)
  // The list may have become shorter.
  const currentPage = Math.min(Math.max(wanted, firstPage), lastPage)
  const start = (currentPage - 1) * pageSize
  return { currentPage, firstPage, lastPage, itemsInPage: items.slice(start, start + pageSize), goToPage }
}
