import { Installation } from '@kuvo/util-environment'

const fallbackCard = {
  extras: { subType: 'MULTI_MERCHANT' },
  type: 'Classic',
  created: 0,
  expiresAt: 0,
  viewed: false,
  clicked: false,
  pinned: false,
  dismissed: false,
  dismissible: false,
  openURLInWebView: false,
  isControl: false,
}
const searchLink =
  'zurezova://screenName=FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS&guestScreenName=FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS&channel=BANNER&eventName=marketplace-fallback&filterSource='

export const ENABLE_CASH_IN_FEATURE_OPERATION = {
  PSE: { status: 'AVAILABLE' },
  BRE_B: { status: 'RECOMMENDED' },
  CASH: { status: 'HIDDEN' },
}

export const HAS_OPERATIONAL_BANNER_CONTENT_CARDS = [
  {
    id: 'fallback-01',
    title: 'Precios increíbles',
    cardDescription: 'para tus productos favoritos.',
    url: `${searchLink}PRODUCT`,
    image: Installation.FALLBACK_BANNER_1_URL,
    ...fallbackCard,
  },
  {
    id: 'fallback-02',
    title: 'Descuentos imperdibles',
    cardDescription: 'en las tiendas que te gustan.',
    url: `${searchLink}STORE`,
    image: Installation.FALLBACK_BANNER_2_URL,
    ...fallbackCard,
  },
]

export const ENABLE_CASH_OUT_FEATURE_OPERATION = {
  BRE_B: { status: 'AVAILABLE' },
  ACH: { status: 'AVAILABLE' },
  INTERNAL: { status: 'AVAILABLE' },
}

export const isOnMaintenanceREVAMP = { time: '', text: '' }

export const displayAuthFailureMessage = {
  title: 'Presentamos algunos problemas',
  subtitle: '',
  description:
    'Estamos trabajando para estar de vuelta pronto, por favor intenta más tarde. Si necesitas ayuda contacta a nuestro equipo de soporte que está listo para ayudarte.',
}

export const isAppOutageBanner = { title: '', body: '' }

export const homeCarouselCategories = { categories: '' }

export const cartStructureReworkConfig = {
  enabled: false,
  navbarRemoval: false,
  checkboxSelection: false,
  financingBottomBar: false,
  unavailableRedesign: false,
  deleteFlow: false,
  crossSellCarousel: false,
  freeShippingBar: false,
  sweetWarning: false,
  legalInfoDrawer: false,
  ctaWording: false,
  priceChangeNotification: false,
}

export const inAppBrowserAllowedHostsConfig = { hosts: [] as string[] }

/** What stands in when the flag service gives no configuration. Each has the shape of its flag's. */
export const DefaultToggleConfigValues = {
  ENABLE_CASH_IN_FEATURE_OPERATION,
  HAS_OPERATIONAL_BANNER_CONTENT_CARDS,
  ENABLE_CASH_OUT_FEATURE_OPERATION,
  isOnMaintenanceREVAMP,
  displayAuthFailureMessage,
  isAppOutageBanner,
  homeCarouselCategories,
  cartStructureReworkConfig,
  inAppBrowserAllowedHostsConfig,
}
