type Municipality = { id: string; name: string; postalCode: string | null }

/** Too small for a code of its own. */
const withoutCode = ['Guatapé']

/** Each department with its capital first, and some more municipalities of those where most people live. */
const rows: [code: string, department: string, ...municipalities: string[]][] = [
  ['05', 'Antioquia', 'Medellín', 'Bello', 'Envigado', 'Itagüí', 'Rionegro', 'Sabaneta', 'Guatapé'],
  ['08', 'Atlántico', 'Barranquilla', 'Puerto Colombia', 'Soledad'],
  ['11', 'Bogotá, D. C.', 'Bogotá'],
  ['13', 'Bolívar', 'Cartagena de Indias', 'Turbaco'],
  ['15', 'Boyacá', 'Tunja', 'Duitama', 'Sogamoso', 'Villa de Leyva'],
  ['17', 'Caldas', 'Manizales', 'Villamaría'],
  ['18', 'Caquetá', 'Florencia'],
  ['19', 'Cauca', 'Popayán'],
  ['20', 'Cesar', 'Valledupar'],
  ['23', 'Córdoba', 'Montería'],
  ['25', 'Cundinamarca', 'Soacha', 'Cajicá', 'Chía', 'Facatativá', 'Fusagasugá', 'Girardot', 'Zipaquirá'],
  ['27', 'Chocó', 'Quibdó'],
  ['41', 'Huila', 'Neiva', 'Pitalito'],
  ['44', 'La Guajira', 'Riohacha'],
  ['47', 'Magdalena', 'Santa Marta'],
  ['50', 'Meta', 'Villavicencio'],
  ['52', 'Nariño', 'Pasto'],
  ['54', 'Norte de Santander', 'Cúcuta'],
  ['63', 'Quindío', 'Armenia', 'Salento'],
  ['66', 'Risaralda', 'Pereira', 'Dosquebradas'],
  ['68', 'Santander', 'Bucaramanga', 'Floridablanca', 'Girón', 'San Gil'],
  ['70', 'Sucre', 'Sincelejo'],
  ['73', 'Tolima', 'Ibagué'],
  ['76', 'Valle del Cauca', 'Cali', 'Buga', 'Palmira', 'Tuluá'],
  ['81', 'Arauca', 'Arauca'],
  ['85', 'Casanare', 'Yopal'],
  ['86', 'Putumayo', 'Mocoa'],
  ['88', 'San Andrés y Providencia', 'San Andrés'],
  ['91', 'Amazonas', 'Leticia'],
  ['94', 'Guainía', 'Inírida'],
  ['95', 'Guaviare', 'San José del Guaviare'],
  ['97', 'Vaupés', 'Mitú'],
  ['99', 'Vichada', 'Puerto Carreño'],
]

const places = rows.map(([id, name, ...municipalities]) => ({
  id,
  name,
  municipalities: municipalities.map((municipality, index): Municipality => {
    const number = String(index + 1).padStart(3, '0')
    const postalCode = withoutCode.includes(municipality) ? null : `${id}${number}0`
    return { id: id + number, name: municipality, postalCode }
  }),
}))

export const departments = places.map(({ id, name }) => ({ id, name }))

export const municipalitiesOf = (departmentId: string) =>
  places.find(({ id }) => id === departmentId)?.municipalities ?? []

/** Elsewhere people write it themselves. */
const neighborhoods: Record<string, string[]> = {
  Bogotá: [
    'Cedritos',
    'Chapinero Alto',
    'Chicó Norte',
    'Ciudad Salitre',
    'Galerías',
    'Kennedy Central',
    'La Candelaria',
    'La Soledad',
    'Modelia',
    'Quinta Camacho',
    'Santa Bárbara',
    'Teusaquillo',
  ],
  Medellín: ['Belén', 'Castilla', 'El Poblado', 'Laureles', 'Manrique', 'Robledo'],
  Cali: ['El Peñón', 'Granada', 'San Antonio', 'San Fernando', 'Versalles'],
  Barranquilla: ['El Prado', 'Riomar', 'Villa Country'],
}

export function neighborhoodsOf(municipalityId: string) {
  const municipality = places.flatMap(({ municipalities }) => municipalities).find(({ id }) => id === municipalityId)
  return (neighborhoods[municipality?.name ?? ''] ?? []).map((name, index) => ({
    code: `${municipalityId}-${index + 1}`,
    name,
  }))
}

export const streetTypes = [
  'Calle',
  'Carrera',
  'Avenida',
  'Avenida Calle',
  'Avenida Carrera',
  'Autopista',
  'Circular',
  'Diagonal',
  'Kilómetro',
  'Manzana',
  'Transversal',
  'Vereda',
].map((name) => ({ name, value: name }))

export const isKnownPlace = ({ state, city }: { state: string; city: string }) =>
  places.some(({ name, municipalities }) => name === state && municipalities.some((each) => each.name === city))

const nearby = ['Bogotá, D. C.', 'Cundinamarca', 'Antioquia', 'Valle del Cauca', 'Atlántico']
const beyondAnyRoad = ['Amazonas', 'Guainía', 'Vaupés', 'Vichada']

/** How much longer a parcel takes to get there; nothing where no shop sends any. */
export function daysTo({ state }: { state: string }) {
  if (beyondAnyRoad.includes(state)) return undefined
  return nearby.includes(state) ? 0 : 2
}
