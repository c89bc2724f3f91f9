import { DepositsModuleHooks } from '@kuvo/feature-module-account-information'
import { useAccount } from '@kuvo/shared-feature-deposits-account'
import { useDepositsAccount } from '@kuvo/shared-state'
import {
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureModuleDepositsAccountRoutes,
  FeatureModuleDepositsCardsManagementRoutes,
  FeatureModuleDepositsSettingsRoutes,
} from '@kuvo/util-navigation'
import { useState } from 'react'

/** Keeps what is known of the account up to date. The savings features only read it. */
export function AccountKeeper() {
  DepositsModuleHooks.useDepositsStoreUpdater()
  useAccount({ accountId: useDepositsAccount().accountId })
  return null
}

const ofSavings = new Set<string>([
  FeatureJourneyAuthenticatedCfRoutes.DEPOSITS,
  ...Object.values(FeatureModuleDepositsAccountRoutes),
  ...Object.values(FeatureModuleDepositsCardsManagementRoutes),
  ...Object.values(FeatureModuleDepositsSettingsRoutes),
])

interface Move {
  data: { state: { routes: readonly { name: string }[] } }
}

/** The same for a stack that asks nothing about savings until one of their screens is open. */
export function useAccountKeeper() {
  const [isOpen, setIsOpen] = useState(false)
  return {
    accountKeeper: isOpen && <AccountKeeper />,
    screenListeners: {
      state: ({ data }: Move) => setIsOpen(data.state.routes.some(({ name }) => ofSavings.has(name))),
    },
  }
}
