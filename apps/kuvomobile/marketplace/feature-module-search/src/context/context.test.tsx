import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { openShop } from '@kuvo/open-shop'
import { initialStates } from '@kuvo/shared-state'
import { act, renderHook } from '@testing-library/react-native'
import { useContextSearchData } from './useContextSearchData'
import { useSearchContext } from './useSearchContext'

const { searchAndFilters } = initialStates

test('a search is limited only while the flag is on and the choice is among the options', async () => {
  const option = { name: 'Casa', sourceType: 'STORE' }
  const searchContext = { options: [option], selectedOptionName: 'Casa' }
  const { store, wrapper } = openShop({ searchAndFilters: { ...searchAndFilters, searchContext } })
  const read = async (flag: string) => {
    ToggleAccessorFactory('STORAGE', { SEARCH_CONTEXT_RELEASE: flag })
    const { result } = await renderHook(useContextSearchData, { wrapper })
    const { useContextSearch, selectedContext, showSearchContextSelector } = result.current
    return [useContextSearch, selectedContext?.name, showSearchContextSelector]
  }
  expect(await read('off')).toEqual([undefined, undefined, false])
  expect(await read('on')).toEqual([true, 'Casa', true])
  const { result } = await renderHook(() => useSearchContext({ searchContext }), { wrapper })
  await act(async () => void result.current.handleValueChange(7))
  expect(store.getState().searchAndFilters.searchContext.selectedOptionName).toBe('7')
  expect(await read('on')).toEqual([false, undefined, true])
})
