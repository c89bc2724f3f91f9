import type { Domain } from '../../core/domain.ts'
import { departments, municipalitiesOf, neighborhoodsOf } from '../cart/places.ts'
import { plain } from '../marketplace/categories.ts'

const municipalities = departments.flatMap(({ id, name }) =>
  municipalitiesOf(id).map((municipality) => ({ ...municipality, department: name })),
)

/** “Carrera 7 a # 43 b - 12” */
const numbered = /^(.*?\d+(?:\s?[a-z]\b)?)[\s#-]*(\d+(?:\s?[a-z]\b)?)?[\s-]*(\d+)?/i

/**
 * Each numbered street that is asked for exists, in the municipality that is named and in its neighbour: whoever takes
 * the wrong one gets no parcel. Without a municipality it is found in the three largest cities.
 */
function findPlaces(text: string) {
  const words = ` ${plain(text)} `
  const named = municipalities.findIndex(({ name }) => words.includes(` ${plain(name)} `))
  const found =
    named < 0
      ? municipalities.filter(({ name }) => ['Bogotá', 'Medellín', 'Cali'].includes(name))
      : municipalities.slice(named, named + 2)
  const [, principal = '', secondary, additional] = numbered.exec(text.trim()) ?? []
  if (!principal) return []
  const street = [principal, secondary && `# ${[secondary, additional].filter(Boolean).join('-')}`]
  return found.map(({ id, name, department }) => {
    const neighborhood = neighborhoodsOf(id)[0]?.name ?? null
    return {
      id: `${id}-${plain(principal)}-${secondary ?? ''}-${additional ?? ''}`.replaceAll(' ', '-'),
      formattedAddress: [street.filter(Boolean).join(' '), neighborhood, name].filter(Boolean).join(', '),
      address: {
        street: { principal, secondary: secondary ?? null, additional: additional ?? null },
        country: 'Colombia',
        department,
        municipality: name,
        neighborhood,
      },
    }
  })
}

export default {
  resolvers: {
    Query: {
      findPlaces: (_, { findPlacesInput: { textQuery } }) => findPlaces(textQuery),
    },
  },
} satisfies Domain
