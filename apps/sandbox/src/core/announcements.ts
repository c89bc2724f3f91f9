/** What the shop announces to everybody, one in each look. */
export const campaigns = (host = '') =>
  [
    [
      'FEATURE_PHOTO',
      'Semana del hogar',
      'Muebles y lámparas para estrenar',
      `http://${host}/images/announcements/lamp.png`,
    ],
    ['SINGLE_MERCHANT', 'Casa Lluvia', 'Estrena sala este mes', `http://${host}/pictures/product/armchair.svg`],
    [
      'MULTI_MERCHANT',
      'Tiendas verificadas',
      'Revisamos quién te vende',
      `http://${host}/pictures/product/backpack.svg`,
    ],
    ['FEATURE_AVATAR', 'Envío gratis', 'En miles de productos', ''],
    ['INCENTIVES', 'Precios que bajaron', 'Hasta el domingo', ''],
    ['NEW_INCENTIVES', 'Cuotas sin interés', 'Mira en qué te sirven', 'calendar-check'],
  ].map(([subType = '', title, cardDescription, image]) => ({
    id: `shop-${subType.toLowerCase()}`,
    title,
    cardDescription,
    image,
    url: linkTo(
      subType === 'NEW_INCENTIVES'
        ? 'FEATURE_MODULE_MARKETPLACE_INCENTIVES_AWARENESS'
        : 'FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS',
    ),
    extras: {
      subType,
      screenSection: 'MARKETPLACE_SUGGESTION',
      // Announces the discount that some clients have.
      ...(subType === 'INCENTIVES' && { benefitId: 'bienvenida' }),
      ...(subType === 'SINGLE_MERCHANT' && { allySlug: 'casa-lluvia', backgroundColor: 'HIGHLIGHT' }),
    },
  }))

/** For whoever looks around without an account, as cards of the engagement service. */
export const announcements = (host = '') => [
  ...campaigns(host),
  {
    id: 'house-week',
    title: 'Semana del hogar',
    // biome-ignore lint/suspicious/noTemplateCurlyInString: the app fills in the figures
    cardDescription: 'Hasta ${loanCount} cuotas al ${loanRate} % en muebles y lámparas',
    image: `http://${host}/images/announcements/lamp.png`,
    url: linkTo('FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU'),
    extras: { ...look, textTag: 'Termina el domingo' },
  },
  {
    id: 'phones',
    title: 'Celulares a cuotas',
    cardDescription: 'Estrena hoy y paga cada quincena',
    image: `http://${host}/images/announcements/phone.png`,
    url: linkTo('FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS'),
    extras: { ...look, termsAndConditions: 'Sujeto a aprobación del cupo' },
  },
]

const look = { subType: 'FEATURE_PHOTO', backgroundColor: 'HIGHLIGHT', screenSection: 'HOME_PRIMARY' }

const linkTo = (screen: string) => `zurezova://screenName=${screen}&guestScreenName=${screen}`
