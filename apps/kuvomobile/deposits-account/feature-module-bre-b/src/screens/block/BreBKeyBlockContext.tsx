import { BreBKeyStatus } from '@kuvo/shared-bff-util-documents'
import type { ReactNode } from 'react'
import { BreBHooks } from '../../data-access/BreBHooks'
import { useBreBContext } from '../../zone/BreBContext'
import { contextOf } from '../../zone/contextOf'
import { SessionMonitorEvent } from '../../zone/monitor'
import { useKeyChangeSheet } from '../../zone/useKeyChangeSheet'

const [Context, useBreBKeyBlockContext] = contextOf<ReturnType<typeof useKeyChangeSheet>>('BreBKeyBlock')

export { useBreBKeyBlockContext }

export function BreBKeyBlockProvider({ children }: { children: ReactNode }) {
  const { accountId } = useBreBContext()
  const { mutateAsync } = BreBHooks.useUpdateBreBKeyStatus()
  const sheet = useKeyChangeSheet({
    kind: 'block',
    action: SessionMonitorEvent.BRE_B_KEY_ACTIONS,
    send: ({ id: keyId }) => mutateAsync({ accountId, keyId, status: BreBKeyStatus.Blocked }),
  })
  return <Context value={sheet}>{children}</Context>
}
