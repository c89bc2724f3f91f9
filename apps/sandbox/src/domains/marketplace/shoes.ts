/** Enough of one thing that people must look further than the first page, from as many small shops. */
export const shoeStores: [slug: string, name: string, freeShippingFrom: number | null][] = [
  ['zapateria-el-anden', 'Zapatería El Andén', 120_000],
  ['calzado-cumbre', 'Calzado Cumbre', 150_000],
  // Somebody else, in another city.
  ['calzado-cumbre-cali', 'Calzado Cumbre', null],
  ['la-plazuela', 'La Plazuela', 100_000],
  ['paso-firme', 'Paso Firme', 180_000],
  ['suela-viva', 'Suela Viva', null],
  ['el-trapiche', 'El Trapiche', 90_000],
  ['casa-guadua', 'Casa Guadua', 140_000],
  ['botas-del-sur', 'Botas del Sur', null],
  ['tacon-y-punta', 'Tacón y Punta', 130_000],
  ['la-horma', 'La Horma', 110_000],
  ['cordon-rojo', 'Cordón Rojo', 160_000],
  ['camino-real', 'Camino Real', null],
]

/**
 * Kind, category path, icon, base price and sizes. `as const` keeps the rows tuples, so that
 * `shoes` gets a proper type for each part.
 */
const kinds = [
  ['Tenis', 'Moda mujer/Zapatos', 'sneaker', 169_900, ['36', '37', '38']],
  ['Botas', 'Moda hombre/Zapatos/Botas', 'boot', 289_900, ['39', '40', '41']],
  ['Botines', 'Moda mujer/Zapatos/Botas', 'boot', 239_900, ['36', '37', '38']],
  ['Mocasines', 'Moda hombre/Zapatos', 'sneaker', 199_900, ['39', '40', '41']],
] as const
/**
 * A name's position sets the price and store of its shoes, so adding one anywhere but at the end
 * moves the later ones.
 */
const models = 'Brisa Vereda Duna Noche Coral Arrayán Sendero Guadua Mirador Laguna Cauce Ladera'.split(' ')

export const shoes = models.flatMap((model, row) =>
  kinds.map(([kind, category, icon, price, sizes], column) => {
    // Counts the shoes from 0 to 47, which deals them out to the 13 stores in turn. Row 3, column
    // 1 (Botas Noche) is place 13: 13 % 13 = 0 gives the first store, 13 % 3 = 1 no discount, and
    // the price is 289900 + 12000 = 301900.
    const place = row * kinds.length + column
    return {
      name: `${kind} ${model}`,
      brand: model,
      category,
      icon,
      store: shoeStores[place % shoeStores.length]?.[0] ?? '',
      price: price + row * 4000,
      discount: place % 3 === 0 ? 10 : 0,
      sizes: [...sizes],
    }
  }),
)
