/*
 * Checks the store sortings, their order and their Spanish labels against the app's own text file.
 */
import texts from '../texts.es.json'
import { getStoreSortingOptions } from './getStoreSortingOptions'

// The map rebuilds full keys such as `sort-modal.options.recommended`. A key without a text yields
// 'missing' and fails the comparison.
test('stores are sorted in four ways, each with its words', () => {
  const { options } = texts['feature-module-marketplace']['search-results'].stores['sort-modal']
  const words = new Map(Object.entries(options).map(([key, text]) => [`sort-modal.options.${key}`, text]))
  expect(getStoreSortingOptions((key) => words.get(key) ?? 'missing')).toEqual([
    { sort: 'RECOMMENDED', label: 'Recomendadas' },
    { sort: 'SCORE_B', label: 'Más vendidas' },
    { sort: 'STORE_NAME_ASC', label: 'De la A a la Z' },
    { sort: 'STORE_NAME_DESC', label: 'De la Z a la A' },
  ])
})
