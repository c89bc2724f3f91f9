import { FeatureModuleLendingRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import type { OpenPayment } from '../data/openPayment'

const waits = {
  PSE: FeatureModuleLendingRoutes.REPAY_WAITING_PSE,
  NEQUI: FeatureModuleLendingRoutes.REPAY_WAITING_NEQUI,
  CORRESPONSAL: FeatureModuleLendingRoutes.REPAY_WAITING_CORRESPONSAL_PIN,
}

/** Leads on to where a payment is followed, once it exists. */
export function useFollowPayment() {
  const navigation = useKuvoNavigation()
  return ({ method, reference }: OpenPayment) => navigation.navigate(waits[method], { reference })
}
