export type Store = {
  slug: string
  name: string
  /** Of the open icon set; it stands for the logo. */
  icon: string
  categories: string[]
  isVerified: boolean
  isTopSeller: boolean
  /** Shipping is free from this amount on. */
  freeShippingFrom: number | null
}

export type Product = {
  id: string
  name: string
  brand: string
  category: string
  icon: string
  store: string
  listPrice: number
  discount: number
  stock: number
}

const store = (
  slug: string,
  name: string,
  icon: string,
  categories: string[],
  freeShippingFrom: number | null,
  isTopSeller = false,
): Store => ({ slug, name, icon, categories, freeShippingFrom, isTopSeller, isVerified: freeShippingFrom !== null })

export const stores: Store[] = [
  store('andes-digital', 'Andes Digital', 'laptop', ['Tecnología'], 150_000, true),
  store('casa-lluvia', 'Casa Lluvia', 'armchair', ['Hogar'], 200_000, true),
  store('pisada-fina', 'Pisada Fina', 'sneaker', ['Moda', 'Deportes'], 120_000, true),
  store('rueda-libre', 'Rueda Libre', 'bicycle', ['Deportes'], 250_000),
  store('hoja-santa', 'Hoja Santa', 'flower-lotus', ['Belleza'], 80_000, true),
  store('don-canelo', 'Don Canelo', 'dog', ['Mascotas'], 90_000),
  store('la-tuerca', 'La Tuerca', 'wrench', ['Herramientas', 'Hogar'], null),
  store('nido-tibio', 'Nido Tibio', 'baby-carriage', ['Bebés'], 100_000),
  store('fogon-amigo', 'Fogón Amigo', 'cooking-pot', ['Hogar'], 150_000),
  store('hilo-y-mar', 'Hilo y Mar', 'dress', ['Moda'], 130_000, true),
  store('pantalla-grande', 'Pantalla Grande', 'television', ['Tecnología'], null),
  store('cuento-largo', 'Cuento Largo', 'books', ['Libros'], 70_000),
]

const rows: [
  name: string,
  brand: string,
  category: string,
  icon: string,
  store: string,
  price: number,
  discount: number,
][] = [
  ['Portátil Cumbre 14 de 16 GB', 'Cumbre', 'Tecnología', 'laptop', 'andes-digital', 2_899_000, 15],
  ['Audífonos inalámbricos Eco', 'Cumbre', 'Tecnología', 'headphones', 'andes-digital', 249_900, 20],
  ['Celular Lumo 8 de 256 GB', 'Lumo', 'Tecnología', 'device-mobile', 'andes-digital', 1_459_000, 10],
  ['Reloj deportivo Pulso', 'Lumo', 'Tecnología', 'watch', 'andes-digital', 389_000, 0],
  ['Televisor 55 pulgadas Claro de Luna', 'Vistal', 'Tecnología', 'television', 'pantalla-grande', 1_999_000, 25],
  ['Consola Duende con dos controles', 'Vistal', 'Tecnología', 'game-controller', 'pantalla-grande', 2_249_000, 0],
  ['Sillón de lectura Tarde', 'Lluvia', 'Hogar', 'armchair', 'casa-lluvia', 789_000, 30],
  ['Lámpara de pie Luciérnaga', 'Lluvia', 'Hogar', 'lamp', 'casa-lluvia', 219_000, 0],
  ['Juego de sábanas de algodón', 'Lluvia', 'Hogar', 'bed', 'casa-lluvia', 164_900, 15],
  ['Batería de ollas de 8 piezas', 'Fogón', 'Hogar', 'cooking-pot', 'fogon-amigo', 429_000, 35],
  ['Cafetera de goteo Madrugada', 'Fogón', 'Hogar', 'coffee', 'fogon-amigo', 189_900, 10],
  ['Tenis para correr Viento', 'Pisada', 'Deportes', 'sneaker', 'pisada-fina', 319_900, 20],
  ['Botas de cuero Páramo', 'Pisada', 'Moda', 'boot', 'pisada-fina', 359_900, 0],
  ['Morral impermeable de 25 litros', 'Pisada', 'Deportes', 'backpack', 'pisada-fina', 179_900, 10],
  ['Bicicleta de ruta Llanura', 'Libre', 'Deportes', 'bicycle', 'rueda-libre', 2_390_000, 12],
  ['Mancuernas ajustables de 20 kg', 'Libre', 'Deportes', 'barbell', 'rueda-libre', 449_000, 0],
  ['Vestido de lino Brisa', 'Hilo', 'Moda', 'dress', 'hilo-y-mar', 199_900, 25],
  ['Camiseta de algodón orgánico', 'Hilo', 'Moda', 't-shirt', 'hilo-y-mar', 69_900, 0],
  ['Gafas de sol Mediodía', 'Hilo', 'Moda', 'sunglasses', 'hilo-y-mar', 149_900, 15],
  ['Crema facial de caléndula', 'Hoja Santa', 'Belleza', 'flower-lotus', 'hoja-santa', 58_900, 0],
  ['Perfume Jazmín de noche', 'Hoja Santa', 'Belleza', 'drop', 'hoja-santa', 189_000, 20],
  ['Alimento para perro adulto, 15 kg', 'Canelo', 'Mascotas', 'dog', 'don-canelo', 214_900, 8],
  ['Rascador para gatos de tres pisos', 'Canelo', 'Mascotas', 'cat', 'don-canelo', 239_900, 0],
  ['Coche plegable Paseo', 'Nido', 'Bebés', 'baby-carriage', 'nido-tibio', 899_000, 18],
  ['Taladro percutor de 650 W', 'Tuerca', 'Herramientas', 'screwdriver', 'la-tuerca', 279_900, 10],
  ['Caja de herramientas de 80 piezas', 'Tuerca', 'Herramientas', 'toolbox', 'la-tuerca', 339_900, 0],
  ['Colección de cuentos para dormir', 'Cuento Largo', 'Libros', 'books', 'cuento-largo', 96_000, 0],
]

export const products: Product[] = rows.map(([name, brand, category, icon, store, listPrice, discount], index) => ({
  id: String(7001 + index),
  name,
  brand,
  category,
  icon,
  store,
  listPrice,
  discount,
  stock: 4 + ((index * 7) % 20),
}))

export const categories = [...new Set(products.map(({ category }) => category))].map((name) => ({
  id: plain(name).replaceAll(' ', '-'),
  name,
}))

export const storeOf = (slug: string) => stores.find((store) => store.slug === slug)

export const productOf = (id: string) => products.find((product) => product.id === id)

export const priceOf = ({ listPrice, discount }: Product) =>
  Math.round((listPrice * (100 - discount)) / 100 / 100) * 100

/** How people type it: without accents and capitals. */
export function plain(text: string) {
  return text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase().trim()
}

/** Whether each typed word begins a word of the text. */
export function matches(text: string, term: string) {
  const words = plain(text).split(/\s+/)
  return plain(term)
    .split(/\s+/)
    .every((typed) => words.some((word) => word.startsWith(typed)))
}
