/** Campaigns for everybody, as cards of the engagement service. */
export const announcements = (host = '') => [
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
