import { valibotResolver } from '@hookform/resolvers/valibot'
import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import { useDepositsAccount } from '@kuvo/shared-state'
import { FeatureModuleDepositsLimitsRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { type ReactNode, useState } from 'react'
import { useForm } from 'react-hook-form'
import { Hooks } from '../hooks/Hooks'
import { screenContext } from '../screenContext'
import { getDefaultValues, type Limits, schema } from './limitsForm'
import { useTransactionalLimitsContext } from './TransactionalLimitsContext'

function useLimitsMain() {
  const { accountId } = useDepositsAccount()
  const { data, isPending, isLoadingError } = Hooks.useAccountLimits(accountId)
  const { newLimits, actions } = useTransactionalLimitsContext()
  const navigation = useKuvoNavigation()
  const openSavings = useOpenSavings()
  const [isEditing, setIsEditing] = useState(false)
  const current = getDefaultValues(data?.getAccountTransactionalLimits, {})
  const form = useForm<Limits>({
    defaultValues: getDefaultValues(data?.getAccountTransactionalLimits, newLimits),
    values: getDefaultValues(data?.getAccountTransactionalLimits, newLimits),
    resetOptions: { keepDirtyValues: true },
    resolver: valibotResolver(schema),
  })
  const isChanged = (limits: Limits) =>
    Object.entries(limits).some(([name, limit]) => limit !== current[name as keyof Limits])
  const review = form.handleSubmit((limits) => {
    if (!isChanged(limits)) return setIsEditing(false)
    actions.setNewLimits(limits)
    navigation.navigate(Routes.LIMITS_CONFIRMATION)
  })
  return {
    form,
    statuses: { isLoading: isPending, isError: isLoadingError, isEditing },
    actions: {
      handleClose: () => {
        if (isEditing && isChanged(form.getValues())) navigation.navigate(Routes.LIMITS_CANCEL_CONFIRMATION)
        else openSavings()
      },
      handleEdit: () => setIsEditing(true),
      handleReview: () => void review(),
    },
  }
}

const { Context, useScreenContext: useLimitsMainContext } =
  screenContext<ReturnType<typeof useLimitsMain>>('LimitsMain')

export { useLimitsMainContext }

export const LimitsMainProvider = ({ children }: { children: ReactNode }) => (
  <Context value={useLimitsMain()}>{children}</Context>
)
