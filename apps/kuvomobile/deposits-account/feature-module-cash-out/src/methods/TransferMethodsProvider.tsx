import { ENABLE_CASH_OUT_FEATURE_OPERATION, useDynamicToggleWithConfig } from '@kuvo/data-access-feature-toggle'
import { MethodAvailabilityStatuses } from '@kuvo/deposits-ui-components'
import { DepositAccountTransferType as Method } from '@kuvo/shared-bff-util-documents'
import { IconName } from '@kuvo/ui-kit'
import { FeatureModuleCashFlowCashOutRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { createContext, type ReactNode, use, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useCashOutContext, useCashOutForm } from '../flow/CashOutProvider'
import { useFavorites } from './useFavorites'

/** Whether a way's warning is there when the screen opens. */
const TOAST_VISIBILITY: Record<Method, boolean> = {
  [Method.Internal]: true,
  [Method.BreB]: true,
  [Method.Ach]: true,
  [Method.Pse]: false,
}

function useTransferMethods() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.transfer-methods' })
  const { events } = useCashOutContext()
  const { reset, formState } = useCashOutForm()
  const navigation = useKuvoNavigation()
  const favorites = useFavorites()
  const [visibleToasts, setVisibleToasts] = useState(TOAST_VISIBILITY)
  const availability = useDynamicToggleWithConfig({
    toggleName: 'ENABLE_CASH_OUT_FEATURE_OPERATION',
    defaultValue: ENABLE_CASH_OUT_FEATURE_OPERATION,
  })

  /** Each way begins with nobody to send to: else the summary would name the last one. */
  const choose = (method: Method, route: string) => () => {
    events.SELECT_CASH_OUT_METHODS({ cashOutMethod: method })
    reset({ ...formState.defaultValues, method }, { keepDefaultValues: true })
    navigation.navigate(route)
  }
  const cashOutMethods = [
    {
      id: Method.Internal,
      title: t('methods.internal.title'),
      description: t('methods.internal.description'),
      name: t('methods.internal.name'),
      icon: IconName.User,
      status: availability.INTERNAL.status,
      onPress: choose(Method.Internal, Routes.CASH_OUT_INTERNAL_ACCOUNT_SELECTION),
    },
    {
      id: Method.BreB,
      title: t('methods.bre-b.title'),
      description: t('methods.bre-b.description'),
      name: t('methods.bre-b.name'),
      icon: IconName.Key,
      status: availability.BRE_B.status,
      onPress: choose(Method.BreB, Routes.CASH_OUT_BRE_B_KEY_SELECTION),
    },
    {
      id: Method.Ach,
      title: t('methods.ach.title'),
      description: t('methods.ach.description'),
      name: t('methods.ach.name'),
      icon: IconName.Bank,
      status: availability.ACH.status,
      onPress: choose(Method.Ach, Routes.CASH_OUT_BANK_SELECTION),
    },
  ]
  return {
    data: {
      ...favorites.data,
      cashOutMethods: cashOutMethods
        .filter(({ status }) => status !== MethodAvailabilityStatuses.HIDDEN)
        .map((method) => ({ ...method, visibleToast: visibleToasts[method.id] })),
    },
    statuses: favorites.statuses,
    text: { title: t('title') },
    actions: {
      ...favorites.actions,
      handleCloseToast: (id: string) => () => setVisibleToasts((visible) => ({ ...visible, [id]: false })),
    },
  }
}

const TransferMethodsContext = createContext<ReturnType<typeof useTransferMethods> | undefined>(undefined)

export const TransferMethodsProvider = ({ children }: { children: ReactNode }) => (
  <TransferMethodsContext value={useTransferMethods()}>{children}</TransferMethodsContext>
)

export function useTransferMethodsContext() {
  const context = use(TransferMethodsContext)
  if (!context) throw new Error('useTransferMethodsContext must be used within a TransferMethodsProvider')
  return context
}
