import type { AccountProcessType } from '@kuvo/shared-bff-util-documents'
import {
  FeatureModuleDepositsAccountRoutes,
  FeatureModuleDepositsCardsManagementRoutes as Routes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { forgetUntaken } from './passedChecks'

const { CARDS_MANAGEMENT } = FeatureModuleDepositsAccountRoutes

/** Leads to what only its person may see or do, by way of the check. */
export function useOpenGate() {
  const navigation = useKuvoNavigation()
  function gate(type: AccountProcessType) {
    forgetUntaken()
    return { screen: Routes.CARD_ACCESS_2FA, params: { type } }
  }
  return {
    openGate: (type: AccountProcessType) => navigation.navigate(CARDS_MANAGEMENT, gate(type)),
    /** In place of the screen that asks. */
    leaveForGate: (type: AccountProcessType) => navigation.replace(CARDS_MANAGEMENT, gate(type)),
  }
}
