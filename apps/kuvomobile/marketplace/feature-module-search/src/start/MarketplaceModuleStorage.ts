/*
 * Keeps the recent search terms as a JSON array under one storage key. Adding and removing go
 * through `change`, which queues them so that each reads the stored list, works out the next one
 * and writes it before the following change begins. Both resolve to the new list, even when it
 * couldn't be written.
 */
import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { MAX_SEARCH_HISTORY } from '../vocabulary/search'

/**
 * One wrong entry discards the whole list.
 */
const isHistory = (stored: unknown): stored is string[] =>
  Array.isArray(stored) && stored.every((term) => typeof term === 'string' && term !== '')

async function getSearchHistoryFromStorage(): Promise<string[]> {
  try {
    const stored = JSON.parse((await AppStorage.getItem(StorageKeys.SEARCH_HISTORY)) ?? '[]')
    return isHistory(stored) ? stored.slice(0, MAX_SEARCH_HISTORY) : []
  } catch (error) {
    console.error('Failed to load search history', error)
    return []
  }
}

async function saveSearchHistoryToStorage(terms: string[]) {
  try {
    await AppStorage.setItem(StorageKeys.SEARCH_HISTORY, JSON.stringify(terms))
  } catch (error) {
    console.error('Failed to save search history', error)
  }
}

/**
 * Tail of the queue. Reading and saving catch their own errors, so a failed write doesn't block
 * later changes.
 */
let last: Promise<unknown> = Promise.resolve()

/** One change after the other: each reads what the one before it wrote. */
function change(next: (terms: string[]) => string[]) {
  const changed = last.then(async () => {
    const terms = await getSearchHistoryFromStorage()
    const wanted = next(terms)
    // Returning the very same array means "nothing to change" and skips the write.
    if (wanted !== terms) await saveSearchHistoryToStorage(wanted)
    return wanted
  })
  last = changed
  return changed
}

/** What was searched last on this phone, newest first. None of these rejects when the storage fails. */
export const MarketplaceModuleStorage = {
  getSearchHistoryFromStorage,
  saveSearchHistoryToStorage,
  addSearchTerm: (term: string) =>
    change((terms) => (!term || terms.includes(term) ? terms : [term, ...terms].slice(0, MAX_SEARCH_HISTORY))),
  removeSearchTerm: (term: string) => change((terms) => terms.filter((each) => each !== term)),
}
