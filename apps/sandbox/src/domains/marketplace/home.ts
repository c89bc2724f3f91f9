import { inDays } from '../../core/dates.ts'
import type { Context } from '../../core/domain.ts'
import { notFound } from '../../core/errors.ts'
import { pictureUrl } from '../pictures/address.ts'
import { categories } from './categories.ts'
import { pictureOf, searchIn } from './recommendations.ts'

const offers = searchIn([{ key: 'collection-id', value: 'ofertas' }])
const forTheHouse = searchIn([{ key: 'collection-id', value: 'para-la-casa' }])
const actionOf = ({ action, criteria }: ReturnType<typeof searchIn>) => ({ type: action, criteria })

const sunrise = {
  textColor: '#141B30',
  background: {
    gradient: {
      angle: 180,
      colorStops: [
        { color: '#FFECD7', position: 0 },
        { color: '#FCF9F5', position: 100 },
      ],
    },
  },
}

type Part = { type: string; title?: string; action?: object }

const section = (id: string, order: number, title: string | null, parts: Part[], style?: object) => ({
  id,
  order,
  type: 'GROUP',
  title,
  style,
  content: { subSections: parts.map((part, index) => ({ id: `${id}-${index + 1}`, order: index + 1, ...part })) },
})

/** The shop's front, as the marketing team lays it out. */
export const homeLayout = (context: Context) => ({
  seasonalHero: {
    title: 'Semana del hogar',
    subTitle: 'Hasta 30 % menos en lo que ilumina tu casa',
    action: actionOf(forTheHouse),
    startDate: inDays(-2),
    endDate: inDays(3),
    displayCountdown: true,
    countdown: {
      title: 'Termina en',
      style: { backgroundColor: '#FFECD7', textColor: '#141B30', titleColor: '#4E505D' },
    },
    style: sunrise,
  },
  shortCuts: [
    ...categories.map((category) => ({
      name: category.name,
      icon: category.id,
      iconUrl: pictureUrl(context, 'product', pictureOf(category)),
      ...searchIn([{ key: 'category-1', value: category.id }]),
    })),
    { name: 'Ofertas', icon: 'tag', iconUrl: null, action: 'OPEN_LANDING_PAGE', landingPageId: 'ofertas' },
  ],
  sections: [
    section('categories', 1, 'Explora por categoría', [{ type: 'CATEGORY_RECOMMENDATIONS' }]),
    section('offers', 2, 'Lo que más bajó de precio', [
      { type: 'PRODUCT_RECOMMENDATIONS', title: 'Ofertas de hoy', action: actionOf(offers) },
    ]),
    section('sellers', 3, 'Las tiendas que más quieren', [{ type: 'STORE_RECOMMENDATIONS_4x4' }], sunrise),
    section('discover', 4, null, [
      { type: 'ENTRYPOINT', title: '¿Qué buscas hoy?' },
      { type: 'BRAND_RECOMMENDATIONS', title: 'Marcas' },
    ]),
    section('stores', 5, 'Más tiendas', [{ type: 'STORE_RECOMMENDATIONS' }]),
  ],
})

const landingPages: Record<string, object> = {
  ofertas: {
    title: 'Ofertas',
    subTitle: 'Precios que bajaron de verdad',
    style: sunrise,
    sections: [
      section('best', 1, 'Los mayores descuentos', [{ type: 'PRODUCT_RECOMMENDATIONS', action: actionOf(offers) }]),
      section('by-category', 2, 'Ofertas por categoría', [{ type: 'ENTRYPOINT' }]),
    ],
  },
}

export function landingPage(id: string) {
  const page = landingPages[id]
  if (!page) throw notFound(`There is no landing page "${id}"`)
  return { id, ...page }
}
