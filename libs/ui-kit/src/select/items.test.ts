import { getSelectableItems, type SelectEntry, searchItems } from './items'

const entries: SelectEntry[] = [
  { type: 'label', label: 'Ciudades' },
  { type: 'item', label: 'Bogotá', value: 'bog' },
  { type: 'divider' },
  { type: 'item', label: 'Medellín', value: 'med' },
]

test('the options of a mixed list, without headings and dividers', () => {
  expect(getSelectableItems(entries)).toEqual([
    { label: 'Bogotá', value: 'bog' },
    { label: 'Medellín', value: 'med' },
  ])
})

test.each([
  ['bogota', ['bog']],
  [' MEDELLÍN ', ['med']],
  ['e', ['med']],
  ['cali', []],
])('a search for “%s”', (text, found) => {
  expect(getSelectableItems(searchItems(entries, text)).map(({ value }) => value)).toEqual(found)
})

test('without a search the headings stay', () => {
  expect(searchItems(entries, '  ')).toBe(entries)
})
