import { useNavigateToCurrentProcess } from '@kuvo/feature-module-deposits-account'
import { DepositsAccountStage } from '@kuvo/shared-bff-util-documents'
import {
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureModuleDepositsAccountRoutes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { useHomeContext } from '../HomeContext'

const { Active, Error: Failed } = DepositsAccountStage

/** What the savings card shows, and where it leads. */
export function useMiniSavingsAccount() {
  const { data, statuses, actions } = useHomeContext()
  const { currentProcessNavigation } = useNavigateToCurrentProcess()
  const navigation = useKuvoNavigation()

  function chooseStatus() {
    if (statuses.isError || statuses.isUnread) return Failed
    return statuses.isLoading ? undefined : data.accountStage
  }

  function handleOnPress() {
    if (statuses.isLoading) return
    if (statuses.isUnread) return actions.readAgain()
    if (data.accountStage === Active || data.accountStage === Failed) {
      navigation.navigate(FeatureJourneyAuthenticatedCfRoutes.DEPOSITS, {
        screen: FeatureModuleDepositsAccountRoutes.HOME,
      })
    } else if (data.accountStage) void currentProcessNavigation()
  }

  return { savingsBalance: data.account.balance.available.formatted.default, cardStatus: chooseStatus(), handleOnPress }
}
