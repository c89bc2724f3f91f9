import type { GetAccountBreBKeysQuery } from '@kuvo/shared-bff-util-documents'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useDepositsAccount } from '@kuvo/shared-state'
import { useQueryClient } from '@tanstack/react-query'
import { type ReactNode, useState } from 'react'
import { BreBHooks } from '../data-access/BreBHooks'
import { contextOf } from './contextOf'
import type { AccountBreBKeys, SelectedKey } from './keys'
import { useKeyChanges } from './useKeyChanges'

const nothingYet: AccountBreBKeys = {
  keysAvailableToRegister: [],
  keysAlreadyRegistered: [],
  keysNotAvailableToRegister: [],
}

function useZone() {
  const { accountId } = useDepositsAccount()
  const queryClient = useQueryClient()
  const keys = BreBHooks.useGetAccountBreBKeys({ accountId })
  const data = keys.data?.getAccountBreBKeys ?? nothingYet
  const [selectedKey, setSelectedKey] = useState<SelectedKey>()
  const [hasAgreed, setHasAgreed] = useState(false)

  async function readKeys() {
    const answer = await keys.refetch({ cancelRefetch: false, throwOnError: true })
    return answer.data?.getAccountBreBKeys ?? nothingYet
  }
  /** As they were read last, also before a screen shows them. */
  const latestKeys = () =>
    queryClient.getQueryData<GetAccountBreBKeysQuery>([...depositsCacheKeys.breB.keys.all(), { accountId }])
      ?.getAccountBreBKeys ?? nothingYet
  return {
    ...useKeyChanges(data, readKeys),
    accountId,
    status: { isLoadingKeys: keys.isPending, isErrorGettingKeys: keys.isLoadingError },
    data,
    readKeys,
    latestKeys,
    selectedKey,
    setSelectedKey,
    /** Whoever has a key has agreed to the terms with the first one. */
    hasAgreed: hasAgreed || data.keysAlreadyRegistered.length > 0,
    agree: () => setHasAgreed(true),
  }
}

const [BreBContext, useBreBContext] = contextOf<Omit<ReturnType<typeof useZone>, 'followers'>>('BreB')

export { useBreBContext }

/** What all screens of the keys share, as long as one of them is open. */
export function BreBProvider({ children }: { children: ReactNode }) {
  const { followers, ...zone } = useZone()
  return (
    <BreBContext value={zone}>
      {children}
      {followers}
    </BreBContext>
  )
}
