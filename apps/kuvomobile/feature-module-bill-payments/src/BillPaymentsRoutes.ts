/** Within this feature. What others open stands in `@kuvo/util-navigation`. */
export const BillPaymentsRoutes = { RECHARGE_STATUS: 'RECHARGE_STATUS' } as const
