import { Installation } from '@kuvo/util-environment'

/** Of a pressed card. */
export const ACTIVE_OPACITY = 0.5
export const DELAY_PRESS_IN = 5
/** With fewer days left, a benefit expires soon. */
export const DAYS_TO_EXPIRE = 5
export const EXPIRES_SOON_SINGULAR = 'expires-soon-singular'
export const EXPIRES_SOON_PLURAL = 'expires-soon-plural'
export const DATE = 'date'
export const BENEFIT_TYPE = { ZUVERI: 'zuveri', FLEX: 'flex', CUPO: 'cupo' } as const
export const TERMS_AND_CONDITIONS = {
  RETO_DEL_MES: Installation.CHALLENGES_TERMS_URL,
  ZELVO: Installation.ZELVO_TERMS_URL,
}
