import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useDepositsAccount } from '@kuvo/shared-state'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { type ReactNode, useRef } from 'react'
import { Hooks } from '../hooks/Hooks'
import { useGmfExemption } from '../hooks/reads'
import { screenContext } from '../screenContext'
import { GmfAccountState } from './GmfAccountState'

function useMarkGmfAccount() {
  const { accountId } = useDepositsAccount()
  const navigation = useKuvoNavigation()
  const { data, isPending, isLoadingError, refetch } = useGmfExemption(accountId)
  const change = Hooks.useUpdateAccountGmfExemption()
  const removal = useRef<BottomSheetModal>(null)

  async function handleRemoval() {
    try {
      await change.mutateAsync({ input: { accountId, exempt: false } })
    } catch (failure) {
      // A lost answer isn't a no.
      const { state = GmfAccountState.Exempt } = (await refetch()).data ?? {}
      if (state === GmfAccountState.Exempt) throw failure
    }
  }

  // The account has been read again after the change: what holds there is true, also when the answer was lost.
  const hasFailed = change.isError && data?.state === GmfAccountState.NotExempt
  const gmfState: GmfAccountState = hasFailed ? GmfAccountState.Error : (data?.state ?? GmfAccountState.Error)

  function handleFooterButtonPress() {
    if (gmfState === GmfAccountState.NotExempt) change.mutate({ input: { accountId, exempt: true } })
    else if (gmfState === GmfAccountState.Exempt) removal.current?.present()
    else if (gmfState === GmfAccountState.Error) change.reset()
    // Two requests at once would contradict each other: there is nothing to do but wait.
    else navigation.goBack()
  }

  return {
    statuses: { isPending, isError: isLoadingError },
    gmfState,
    effectiveDate: data?.effectiveDate,
    removal,
    handleRemoval,
    handleFooterButtonPress,
    handleRetry: () => void refetch(),
    isUpdatingAccountGmfExemption: change.isPending,
  }
}

const { Context, useScreenContext: useMarkGmfAccountContext } =
  screenContext<ReturnType<typeof useMarkGmfAccount>>('MarkGmfAccount')

export { useMarkGmfAccountContext }

export const MarkGmfAccountProvider = ({ children }: { children: ReactNode }) => (
  <Context value={useMarkGmfAccount()}>{children}</Context>
)
