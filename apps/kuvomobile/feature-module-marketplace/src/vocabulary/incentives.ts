export { INCENTIVE_TYPE } from '@kuvo/shared-feature-benefits'

export const KUVO_MARKETPLACE_DEFAULT_INSTALLMENTS = 3
/** In pesos. */
export const KUVO_MARKETPLACE_MAX_CUPO_AMOUNT = 600_000
export const INCENTIVES_MAX_INSTALLMENTS_CUPO = { WITH_ZUVERI: 6 } as const
export const NO_INCENTIVES_MAX_INSTALLMENTS_DATA = { WITH_CUPO: 6, WITH_ZUVERI: 24 } as const
