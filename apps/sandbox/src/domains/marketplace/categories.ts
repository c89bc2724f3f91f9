/** Every category holds the slugs of all levels above it: "v_tecnologia_audio". The first level is its slug alone. */
export type Category = { id: string; name: string; subCategories: Category[] }

const tree: Record<string, Record<string, string[]>> = {
  Tecnología: {
    'Celulares y tablets': ['Celulares'],
    Computadores: ['Portátiles'],
    Audio: ['Audífonos'],
    Televisores: [],
    'Relojes inteligentes': [],
  },
  'Hogar y remodelación': {
    Muebles: ['Sillas y sillones'],
    Iluminación: [],
    'Ropa de cama': [],
    Electrohogar: ['Cafeteras'],
    Cocina: ['Ollas y sartenes'],
    Herramientas: ['Taladros'],
  },
  'Moda mujer': { Vestidos: [], Accesorios: ['Gafas'], Zapatos: ['Botas'] },
  'Moda hombre': { Camisetas: [], Zapatos: ['Botas'] },
  Deportes: { 'Calzado deportivo': ['Tenis para correr'], Ciclismo: ['Bicicletas'], Gimnasio: [], Morrales: [] },
  'Belleza y salud': { 'Cuidado de la piel': ['Cremas'], Perfumes: [] },
  Mascotas: { Perros: ['Alimento'], Gatos: [] },
  'Mundo bebé': { Coches: [] },
  Educación: { Libros: ['Cuentos'] },
  'Gamer zone': { Consolas: [] },
}

const slugOf = (name: string) => plain(name).replaceAll(' ', '-')

const node = (name: string, path: string[], subCategories: Category[]): Category => {
  const slugs = [...path, name].map(slugOf)
  return { id: slugs.length > 1 ? `v_${slugs.join('_')}` : (slugs[0] ?? ''), name, subCategories }
}

export const categories = Object.entries(tree).map(([first, seconds]) =>
  node(
    first,
    [],
    Object.entries(seconds).map(([second, thirds]) =>
      node(
        second,
        [first],
        thirds.map((third) => node(third, [first, second], [])),
      ),
    ),
  ),
)

/** From "Tecnología/Audio/Audífonos" to its categories, the first level first. */
export function categoriesAt(path: string): Category[] {
  let level = categories
  return path.split('/').map((name) => {
    const found = level.find((category) => category.name === name)
    if (!found) throw new Error(`There is no category "${path}"`)
    level = found.subCategories
    return found
  })
}

/** How people type it: without accents and capitals. */
export function plain(text: string) {
  return text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase().trim()
}
