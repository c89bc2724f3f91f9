import {
  DEPOSITS_FEATURE_TOGGLES,
  ENABLE_CASH_IN_FEATURE_OPERATION,
  useDynamicToggleWithConfig,
} from '@kuvo/data-access-feature-toggle'
import { BreBMiniLogoImage, MethodAvailabilityStatuses } from '@kuvo/deposits-ui-components'
import { PSEMiniLogoImage } from '@kuvo/ui-components'
import { FeatureModuleCashFlowCashInRoutes as Routes, useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import { useMutation } from '@tanstack/react-query'
import { createContext, type ReactNode, use, useState } from 'react'
import { useFormState } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { useHasKey } from '../../data/useHasKey'
import { useCashInContext } from '../../flow/CashInContext'
import { CashInMethod, TOAST_VISIBILITY } from '../../flow/constants'

function useCashInMethods() {
  const { t } = useTranslation('feature-module-cash-in', { keyPrefix: 'cash-in.screens.method' })
  const { form, events } = useCashInContext()
  const { dirtyFields } = useFormState({ control: form.control })
  const availability = useDynamicToggleWithConfig({
    toggleName: DEPOSITS_FEATURE_TOGGLES.ENABLE_CASH_IN_FEATURE_OPERATION,
    defaultValue: ENABLE_CASH_IN_FEATURE_OPERATION,
  })
  const [toasts, setToasts] = useState(TOAST_VISIBILITY)
  const navigation = useKuvoNavigation()
  const isInSight = useIsInSight()
  const hasKey = useHasKey()
  const next = useMutation({
    mutationFn: async () =>
      form.getValues('method') !== CashInMethod.BRE_B || (await hasKey())
        ? Routes.CASH_IN_AMOUNT
        : Routes.CASH_IN_BRE_B_NO_REGISTERED_KEYS,
    onSuccess: (route) => {
      if (isInSight()) navigation.navigate(route)
    },
  })

  const cashInMethods = [
    {
      id: CashInMethod.BRE_B,
      status: availability.BRE_B.status,
      name: t('methods.bre-b.name'),
      title: t('methods.bre-b.title'),
      description: t('methods.bre-b.description'),
      image: BreBMiniLogoImage,
    },
    {
      id: CashInMethod.PSE,
      status: availability.PSE.status,
      name: t('methods.pse.name'),
      title: t('methods.pse.title'),
      description: t('methods.pse.description'),
      image: PSEMiniLogoImage,
    },
  ]
  return {
    data: {
      // Nothing lies behind cash yet, whatever its flag says.
      cashInMethods: cashInMethods
        .filter(({ status }) => status !== MethodAvailabilityStatuses.HIDDEN)
        .map((method) => ({ ...method, visibleToast: toasts[method.id] })),
    },
    statuses: { hasChosen: Boolean(dirtyFields.method), isPending: next.isPending, isFailed: next.isError },
    text: {
      title: t('title'),
      submitLabel: t('submit-label'),
      failed: t('failed'),
      tags: { recommended: t('tags.recommended') },
    },
    actions: {
      handleSelectMethod: () => {
        events.SELECT_CASH_IN_METHODS()
        // Each way has a limit of its own for what was typed before.
        if (dirtyFields.amount) void form.trigger('amount')
        next.mutate()
      },
      handleCloseToast: (id: string) => () => setToasts((shown) => ({ ...shown, [id]: false })),
    },
  }
}

const CashInMethodsContext = createContext<ReturnType<typeof useCashInMethods> | null>(null)

export const CashInMethodsProvider = ({ children }: { children: ReactNode }) => (
  <CashInMethodsContext value={useCashInMethods()}>{children}</CashInMethodsContext>
)

export function useCashInMethodsContext() {
  const methods = use(CashInMethodsContext)
  if (!methods) throw new Error('useCashInMethodsContext must be used within a CashInMethodsProvider')
  return methods
}
