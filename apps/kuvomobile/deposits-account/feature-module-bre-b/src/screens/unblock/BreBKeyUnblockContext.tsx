import { BreBKeyStatus } from '@kuvo/shared-bff-util-documents'
import type { ReactNode } from 'react'
import { BreBHooks } from '../../data-access/BreBHooks'
import { useBreBContext } from '../../zone/BreBContext'
import { contextOf } from '../../zone/contextOf'
import { SessionMonitorEvent } from '../../zone/monitor'
import { useKeyChangeSheet } from '../../zone/useKeyChangeSheet'

const [Context, useBreBKeyUnblockContext] = contextOf<ReturnType<typeof useKeyChangeSheet>>('BreBKeyUnblock')

export { useBreBKeyUnblockContext }

export function BreBKeyUnblockProvider({ children }: { children: ReactNode }) {
  const { accountId } = useBreBContext()
  const { mutateAsync } = BreBHooks.useUpdateBreBKeyStatus()
  const sheet = useKeyChangeSheet({
    kind: 'unblock',
    action: SessionMonitorEvent.BRE_B_KEY_UNBLOCK,
    send: ({ id: keyId }) => mutateAsync({ accountId, keyId, status: BreBKeyStatus.Active }),
  })
  return <Context value={sheet}>{children}</Context>
}
