/*
 * Checks the stored search history: its order and limit, overlapping changes, unreadable content
 * and a failing write. Each test starts from an empty stored list.
 */
import { AppStorage, AppStorageProvider, StorageKeys } from '@kuvo/data-access-storage'
import { MarketplaceModuleStorage as storage } from './MarketplaceModuleStorage'

const store = (text: string) => AppStorage.setItem(StorageKeys.SEARCH_HISTORY, text)
beforeEach(async () => {
  AppStorage.setProvider(AppStorageProvider.ASYNC_STORAGE)
  await store('[]')
})

test('the last three searches are kept, newest first, however quickly they follow each other', async () => {
  // The calls start together without waiting for each other. The empty term and the second "mesa"
  // change nothing; "silla" makes [silla, mesa, tenis], and "lámpara" pushes "tenis" out.
  await Promise.all(['tenis', 'mesa', '', 'mesa', 'silla', 'lámpara'].map(storage.addSearchTerm))
  expect(await storage.getSearchHistoryFromStorage()).toEqual(['lámpara', 'silla', 'mesa'])
  expect(await storage.removeSearchTerm('silla')).toEqual(['lámpara', 'mesa'])
  // Who searched for it before keeps its place.
  expect(await storage.addSearchTerm('mesa')).toEqual(['lámpara', 'mesa'])
})

// The number is how many errors get logged: valid JSON of the wrong shape is ignored quietly,
// while text that can't be parsed is reported once.
test.each([
  ['{"terms":[]}', 0],
  ['[1, 2]', 0],
  ['"mesa"', 0],
  ['[me', 1],
])('%s is no history', async (text, complaints) => {
  const complain = jest.spyOn(console, 'error').mockImplementation()
  await store(text)
  expect(await storage.getSearchHistoryFromStorage()).toEqual([])
  expect(complain).toHaveBeenCalledTimes(complaints)
  complain.mockRestore()
})

test('a full phone forgets the search, but still shows it', async () => {
  const complain = jest.spyOn(console, 'error').mockImplementation()
  // Reading still works and finds the empty list, so only the write fails.
  const write = jest.spyOn(AppStorage, 'setItem').mockRejectedValue(new Error('full'))
  expect(await storage.addSearchTerm('mesa')).toEqual(['mesa'])
  expect(complain).toHaveBeenCalledWith('Failed to save search history', expect.any(Error))
  write.mockRestore()
  complain.mockRestore()
})
