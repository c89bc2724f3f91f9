import { useDepositsAccount } from '@kuvo/shared-state'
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
  const keys = BreBHooks.useGetAccountBreBKeys({ accountId })
  const data = keys.data?.getAccountBreBKeys ?? nothingYet
  const [selectedKey, setSelectedKey] = useState<SelectedKey>()
  const [hasAgreed, setHasAgreed] = useState(false)

  async function readKeys() {
    const answer = await keys.refetch({ cancelRefetch: false, throwOnError: true })
    return answer.data?.getAccountBreBKeys ?? nothingYet
  }
  return {
    ...useKeyChanges(data, readKeys),
    accountId,
    status: { isLoadingKeys: keys.isPending, isErrorGettingKeys: keys.isLoadingError },
    data,
    readKeys,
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
