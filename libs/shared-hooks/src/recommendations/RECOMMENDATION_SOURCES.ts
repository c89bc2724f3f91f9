/** The places where recommendations are shown. */
export const RECOMMENDATION_SOURCES = { MARKETPLACE_HOME: 'MARKETPLACE_HOME', LANDING_PAGE: 'LANDING_PAGE' } as const
