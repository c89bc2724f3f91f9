/**
 * Makes up a merchant's shops from its slug, so a slug gives the same shops each time and nothing
 * has to be stored. The slug's length sets how many there are, which city each is in and how far
 * it lies from that city's point.
 */
const cities = [
  {
    city: { code: '11001', name: 'Bogotá' },
    region: { code: '11', name: 'Bogotá, D. C.' },
    latitude: 4.6683,
    longitude: -74.0559,
  },
  {
    city: { code: '05001', name: 'Medellín' },
    region: { code: '05', name: 'Antioquia' },
    latitude: 6.2087,
    longitude: -75.5679,
  },
  {
    city: { code: '76001', name: 'Cali' },
    region: { code: '76', name: 'Valle del Cauca' },
    latitude: 3.4516,
    longitude: -76.532,
  },
]

const places = [
  ['Centro Comercial La Ceiba', 'Cra. 15 # 88-24, local 112'],
  ['Plaza del Río', 'Cl. 10 # 43-18'],
  ['Pasaje San Telmo', 'Av. 6N # 28-50, local 7'],
] as const

const days = ['Lunes', 'Martes', 'Miércoles', 'Jueves', 'Viernes', 'Sábado', 'Domingo']

const schedule = days.map((day) => ({
  day,
  openingTime: day === 'Domingo' ? '11:00' : '10:00',
  closingTime: day === 'Domingo' ? '18:00' : '20:00',
}))

/** A shop has one to three stores; those that sell only online have none. */
export function locationsOf(slug: string) {
  // 'paso-firme' is 10 long: 10 % 4 = 2 shops, in cities 10 % 3 = 1 (Medellín) and 11 % 3 = 2
  // (Cali). A length that 4 divides gives none.
  const count = slug.length % 4
  return places.slice(0, count).flatMap(([place, shortAddress], index) => {
    const town = cities[(slug.length + index) % cities.length]
    if (!town) return []
    // A small shift, 0.01 degrees for a length of 10, so that slugs of different lengths don't
    // land on one point.
    const offset = slug.length / 1000
    return {
      slug: `${slug}-${index + 1}`,
      name: place,
      address: { shortAddress, city: town.city, region: town.region },
      geolocation: { latitude: town.latitude + offset, longitude: town.longitude - offset },
      schedule,
    }
  })
}
