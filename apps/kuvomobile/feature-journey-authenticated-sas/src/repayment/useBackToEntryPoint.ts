import { useRepayment } from '@kuvo/feature-module-repayment'
import { lendingSlice, useAppDispatch, useAppSelector } from '@kuvo/shared-feature-lending'
import { EntryPoint } from '@kuvo/shared-state'
import {
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureJourneyAuthenticatedSasRoutes,
  FeatureModuleLendingRoutes,
  FeatureProfileRoutes,
  useGoHome,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { CommonActions } from '@react-navigation/native'

const { TAB_NAVIGATOR } = FeatureJourneyAuthenticatedSasRoutes
const Routes = FeatureModuleLendingRoutes

/** Leads out of the repayment and the linking of a wallet, to where each of them began. */
export function useBackToEntryPoint() {
  const { entryPoints, nequiSubscription } = useAppSelector(({ lending }) => lending)
  const { resetContext } = useRepayment()
  const navigation = useKuvoNavigation()
  const dispatch = useAppDispatch()
  const goHome = useGoHome()

  const isOpen = (name: string) => navigation.getState().routes.some((route) => route.name === name)

  function openTab(screen: string) {
    // Whoever came by a link may have no tabs below.
    if (isOpen(TAB_NAVIGATOR)) navigation.navigate(TAB_NAVIGATOR, { screen })
    else goHome()
  }

  /** Back to the ways to pay, and from there on with the wallet if it is linked now. */
  function goOnPaying() {
    navigation.dispatch((state) => {
      const place = state.routes.findLastIndex(({ name }) => name === Routes.REPAY_METHOD_SELECTION)
      const next = nequiSubscription.reference ? [{ name: Routes.REPAY_NEQUI_CONFIRMATION }] : []
      const routes = [...state.routes.slice(0, place + 1), ...next]
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 })
    })
  }

  function leaveTo(entryPoint?: EntryPoint | null) {
    switch (entryPoint) {
      case EntryPoint.PAYMENTS:
      case EntryPoint.CREDITS:
        return openTab(Routes.CREDITS)
      case EntryPoint.TRANSACTION_DETAILS:
        return isOpen(Routes.BNPL_TRANSACTION_DETAILS)
          ? // Without `merge` it would forget which purchase it shows.
            navigation.navigate(Routes.BNPL_TRANSACTION_DETAILS, undefined, { merge: true })
          : openTab(Routes.CREDITS)
      case EntryPoint.PROFILE:
        if (isOpen(FeatureProfileRoutes.FEATURE_MODULE_PROFILE_MAIN))
          return navigation.navigate(FeatureProfileRoutes.FEATURE_MODULE_PROFILE_MAIN)
        break
      case EntryPoint.REPAY_NEQUI_CONFIRMATION:
        if (isOpen(Routes.REPAY_METHOD_SELECTION)) return goOnPaying()
    }
    openTab(FeatureJourneyAuthenticatedCfRoutes.HOME)
  }

  return {
    onBackToNequiEntryPointHandler: () => leaveTo(entryPoints.nequi),
    onBackToRepaymentEntryPointHandler() {
      leaveTo(entryPoints.repayment)
      // A link that opens the flow later names no place to return to, and pays nothing that was chosen before.
      resetContext()
      dispatch(lendingSlice.actions.updateRepaymentEntryPoint(null))
    },
  }
}
