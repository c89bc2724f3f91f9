import { choicesOf, type Picked } from './choicesOf'

const inColour = (colour: string, sizes: Record<string, number>) =>
  Object.entries(sizes).map(([size, stock]) => ({
    id: `${colour}-${size}`,
    stock,
    variations: [
      { label: 'Talla', type: 'SIZE', value: size },
      { label: 'Color', type: 'COLOR', value: colour },
    ],
  }))
const shoes = [...inColour('Azul', { 37: 0, 38: 2, 39: 1 }), ...inColour('Rojo', { 38: 0, 40: 3 })]

test.each<[string, Picked, { shown: string; missing?: string; sizes: string }]>([
  ['nothing yet', {}, { shown: 'Azul-38', missing: 'Talla', sizes: '37- 38 39' }],
  ['a size', { Talla: '39' }, { shown: 'Azul-39', sizes: '37- 38 39' }],
  ['a sold-out size, to look at it', { Talla: '37' }, { shown: 'Azul-37', sizes: '37- 38 39' }],
  ['another colour, which keeps the size', { Talla: '38', Color: 'Rojo' }, { shown: 'Rojo-38', sizes: '38- 40' }],
  [
    'a colour without that size',
    { Talla: '39', Color: 'Rojo' },
    { shown: 'Rojo-40', missing: 'Talla', sizes: '38- 40' },
  ],
])('picked: %s', (_, picked, { shown, missing, sizes }) => {
  const { choices, item, ...rest } = choicesOf(shoes, picked)
  expect(choices.map(({ label }) => label)).toEqual(['Color', 'Talla'])
  expect(choices[1]?.values.map(({ value, isAvailable }) => `${value}${isAvailable ? '' : '-'}`).join(' ')).toBe(sizes)
  expect({ id: item?.id, missing: rest.missing }).toEqual({ id: shown, missing })
})

test('what comes in one form only has nothing to be chosen', () => {
  expect(choicesOf([{ id: '1', stock: 0, variations: [] }], {})).toMatchObject({ choices: [], item: { id: '1' } })
  expect(choicesOf(inColour('Azul', { Única: 1 }), {}).missing).toBeUndefined()
  expect(choicesOf([], {})).toEqual({ choices: [], item: undefined, missing: undefined })
})
