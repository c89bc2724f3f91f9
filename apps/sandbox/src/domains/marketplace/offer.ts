import type { Context } from '../../core/domain.ts'

/** What the marketplace promises to whoever asks, and how screens word the incentives. */
export const offerFor = ({ visitor }: Context) => ({ zeroPercentOffer: zeroPercentFor(visitor), incentives })

/** Guests get the least. A client's own incentives count more than the promotion. */
export function zeroPercentFor(visitor: Context['visitor']) {
  const isEligible = !visitor || visitor.zeroPercentOffer === 'eligible'
  const role = visitor?.role ?? 'GUEST_USER'
  const { installments, maxEligibleAmount } = terms[role]
  return { isEligible, eligibilityPath: role, minEligibleAmount: 100_000, maxEligibleAmount, installments }
}

const terms = {
  GUEST_USER: { installments: 3, maxEligibleAmount: 600_000 },
  LEAD: { installments: 3, maxEligibleAmount: 900_000 },
  PREAPPROVED_USER: { installments: 6, maxEligibleAmount: 1_200_000 },
  CLIENT_USER: { installments: 3, maxEligibleAmount: 2_000_000 },
}

const subjects = {
  INTRO: { title: 'Tu primera compra', reason: 'en tu primera compra', icon: 'hand-heart' },
  CUPO: { title: 'Con tu cupo', reason: 'con tu cupo', icon: 'shield-check' },
  ZUVERI: { title: 'Con tu crédito grande', reason: 'con tu crédito grande', icon: 'coins' },
  ELEVATE: { title: 'Por ser Elevate', reason: 'por ser Elevate', icon: 'crown-simple' },
  ELEVATE_ZUVERI: { title: 'Elevate en grande', reason: 'en compras grandes por ser Elevate', icon: 'crown-simple' },
}

type Wording = (subject: (typeof subjects)[keyof typeof subjects]) => object

const inOneLine: Wording = ({ reason }) => ({
  description: `<b>{{maxInstallment}} cuotas sin interés</b> ${reason}`,
})

const inDetail: Wording = ({ title, icon }) => ({
  title,
  icon,
  description: 'Hasta <b>{{maxInstallment}} cuotas sin interés</b> en compras desde {{minAmount}} hasta {{maxAmount}}.',
  expiration: 'Válido hasta el {{expiresAt}}',
  terms: 'Aplican <a>términos y condiciones</a>.',
  termsLink: 'https://kuvo.example/terminos/cuotas-sin-intereses',
})

const component = (name: string, wording: Wording, description?: string) => ({
  name,
  description,
  templates: ['SINGLE', 'MULTI'].map((type) => ({
    type,
    content: Object.entries(subjects).map(([kind, subject]) => ({ type: kind, ...wording(subject) })),
  })),
})

const screensWithBanner = [
  'FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS',
  'FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU',
  'FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL',
  'FEATURE_MODULE_CHECKOUT_CART_SUMMARY',
  'FEATURE_MODULE_PROFILE_MAIN_SCREEN',
]

const incentives = [
  {
    screenName: 'GENERAL',
    components: [component('incentives-awareness', inDetail, 'Así puedes pagar tus compras')],
  },
  ...screensWithBanner.map((screenName) => ({
    screenName,
    components: [component('incentives-banner', inOneLine), component('incentives-card', inOneLine)],
  })),
]
