import { ampli } from '@kuvo/data-access-analytics'

const screenName = 'PROFILE'

export const PROFILE_EVENTS = {
  AMPLI_SELECT_ALL_FAVORITES: () => ampli.selectAllFavorites(),
  AMPLI_SELECT_MY_PURCHASES: () => ampli.selectMyPurchases({ screenName }),
  AMPLI_SELECT_MY_DOCUMENTS: () => ampli.selectDocuments({ screenName }),
}
