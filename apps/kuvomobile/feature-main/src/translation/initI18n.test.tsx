import { format } from 'date-fns/format'
import i18next from 'i18next'
import { initI18n } from './initI18n'
import { merged, type Texts } from './merged'

const shop = {
  greeting: 'Hola, {{name}}',
  units_one: '{{count}} unidad',
  units_many: '{{count}} de unidades',
  units_other: '{{count}} unidades',
}

test('a phone in another language gets Spanish texts and dates, and names as they are written', async () => {
  await initI18n()
  const t = i18next.addResourceBundle('es', 'shop', shop).getFixedT(null, 'shop')
  expect(t('greeting', { name: "O'Neill" })).toBe("Hola, O'Neill")
  expect([1, 2, 1_000_000].map((count) => t('units', { count }))).toEqual([
    '1 unidad',
    '2 unidades',
    '1000000 de unidades',
  ])
  expect(format(new Date(2024, 0, 5), 'd MMMM')).toBe('5 enero')
})

test('texts that two libraries give to one namespace stand side by side', () => {
  const parts: Texts[] = [{ card: { title: 'Tarjeta' } }, { card: { steps: ['Uno', 'Dos'] }, exit: 'Salir' }]
  const expected = { card: { title: 'Tarjeta', steps: ['Uno', 'Dos'] }, exit: 'Salir' }
  expect(merged(...parts)).toEqual(expected)
})
