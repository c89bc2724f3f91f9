import { builtInConfig } from '../config/readCarouselConfig'
import { toSlideKey } from './toSlideKey'

test('analytics knows the slides by plain keys', () => {
  const keys = builtInConfig.items.map(({ subheadline }) => toSlideKey(subheadline))
  expect(keys).toContain('compra_en_miles_de_marcas_aliadas')
  expect(keys).toContain('3_cuotas_y_0_de_interes_comprando_en_la_app')
})
