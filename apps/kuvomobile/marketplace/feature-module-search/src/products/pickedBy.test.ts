import { pickedBy } from './pickedBy'

const shoe = [{ variations: [{ label: 'Color' }, { label: 'Talla' }] }, { variations: null }]
const size = (value: string) => ({ key: 'talla', value })

test.each([
  ['one size', [{ key: 'category-1', value: '12' }, size('39')], { Talla: '39' }],
  ['a size and a colour', [size('39'), { key: 'colores', value: 'Rojo' }], { Talla: '39', Color: 'Rojo' }],
  ['two sizes, of which only they know the right one', [size('39'), size('40')], {}],
])('whoever searched for %s', (_, filters, picked) => {
  expect(pickedBy(filters, shoe)).toEqual(picked)
})
