import { inDays, inMinutes } from '../../core/dates.ts'
import type { Persona } from '../../core/person.ts'

const row = (
  collectionPosition: number,
  title: string,
  recommendationType: 'products' | 'stores',
  more: object = {},
) => ({
  title,
  isEnabled: true,
  collectionPosition,
  hasPagination: true,
  startDate: null,
  endDate: null,
  itemsAmountPerRequest: 5,
  maxItemsToShow: 15,
  category: title,
  recommendationType,
  shouldHideOnError: true,
  ...more,
})

const forTheSearch = {
  screenName: 'FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS',
  recommendations: [row(1, 'Lo que más se lleva', 'products')],
}

/** One row for the search is everybody's. Rows for the front take the place of all that the server lays out. */
export const recommendationsFor = {
  everybody: [forTheSearch],
  own: [
    forTheSearch,
    {
      screenName: 'FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU',
      recommendations: [
        row(1, 'Te alcanza con tu cupo', 'products'),
        row(2, 'Tiendas para ti', 'stores', { rowNumber: 1 }),
        row(3, 'Para estrenar casa', 'products', { category: 'Hogar y remodelación' }),
        row(4, 'Lo de ayer', 'products', { endDate: '2020-01-01' }),
      ],
    },
  ],
}

const off = { treatment: 'off', config: null }

const broadcast = (videoId: string, start: Date) => ({
  IS_LIVE_SHOPPING_ENABLED: { treatment: 'on', config: null },
  IS_LIVE_SHOPPING_V2_ENABLED: { treatment: 'on', config: { videoId, videoReleaseDate: start.toISOString() } },
})

export const people: Record<string, Persona> = {
  marcela: {
    nationalId: '1000000081',
    phone: '3000000081',
    email: 'marcela@correo.test',
    firstName: 'Marcela',
    firstLastName: 'Ortiz',
    secondLastName: 'Rueda',
    about: 'En la tienda hay una venta en vivo, y filas elegidas para ella',
    flags: {
      ...broadcast('venta-de-la-noche', inMinutes(-5)),
      ENABLE_MARKETPLACE_CLIENT_RECOMMENDATIONS: { treatment: 'on', config: recommendationsFor.own },
    },
  },
  fabian: {
    nationalId: '1000000082',
    phone: '3000000082',
    email: 'fabian@correo.test',
    firstName: 'Fabián',
    firstLastName: 'Peralta',
    secondLastName: 'Vega',
    about: 'La tienda cuenta las horas para una venta en vivo; filtra con los botones de antes',
    flags: { ...broadcast('venta-de-manana', inDays(1)), GLOBAL_FILTERS_RELEASE: off, SEARCH_CONTEXT_RELEASE: off },
  },
  nicolas: {
    nationalId: '1000000083',
    phone: '3000000083',
    email: 'nicolas@correo.test',
    firstName: 'Nicolás',
    firstLastName: 'Arango',
    secondLastName: 'Pineda',
    about: 'Tiene 45 productos favoritos y ve las tiendas con su página de antes',
    favoriteProducts: 45,
    flags: { MERCHANT_PROFILE_V3_RELEASE: off },
  },
  paola: {
    nationalId: '1000000084',
    phone: '3000000084',
    email: 'paola@correo.test',
    firstName: 'Paola',
    firstLastName: 'Serna',
    secondLastName: 'Lozano',
    about: 'Tiene un solo producto favorito',
    favoriteProducts: 1,
  },
}
