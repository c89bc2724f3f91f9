import { useContactSupport } from '@kuvo/util-contact-channels'
import { useState } from 'react'
import { useBreBContext } from './BreBContext'
import { useLeaveSheet } from './KeySheet'
import type { SelectedKey } from './keys'
import { NoBreKeySelectedError, reportFailure, type SessionMonitorEvent } from './monitor'
import type { KeyChange, KeyChangeOutcome } from './useKeyChanges'

/** `late`: it has begun, and takes longer than anybody should have to wait. */
export type SheetState = 'confirmation' | 'success' | 'error' | 'late'

const stateAfter: Record<KeyChangeOutcome, SheetState> = {
  done: 'success',
  failed: 'error',
  late: 'late',
  // It can be tried again from there.
  unreachable: 'confirmation',
}

interface Options {
  kind: KeyChange
  /** Under which a failure is reported. */
  action: SessionMonitorEvent
  send: (key: SelectedKey & { id: string }) => Promise<unknown>
  onDone?: (key: SelectedKey) => void
}

/** A sheet that asks before a key is changed, and tells what became of it. */
export function useKeyChangeSheet({ kind, action, send, onDone }: Options) {
  const { selectedKey, changeKey, changes } = useBreBContext()
  const { handleWhatsappContactCF } = useContactSupport()
  const handleGoBack = useLeaveSheet()
  const [state, setState] = useState<SheetState>('confirmation')
  const [isPending, setIsPending] = useState(false)
  const [isUnreachable, setIsUnreachable] = useState(false)
  const isSlow = changes.some((change) => change.isSlow && change.kind === kind && change.key.id === selectedKey?.id)

  async function change(): Promise<KeyChangeOutcome> {
    const { id } = selectedKey ?? {}
    if (!selectedKey || !id) throw new NoBreKeySelectedError()
    return changeKey(kind, selectedKey, () => send({ ...selectedKey, id }))
  }

  async function handleConfirm() {
    setIsPending(true)
    setIsUnreachable(false)
    const outcome = await change().catch((error): KeyChangeOutcome => {
      reportFailure(error, action)
      return 'failed'
    })
    if (outcome === 'done' && selectedKey) onDone?.(selectedKey)
    setIsPending(false)
    setIsUnreachable(outcome === 'unreachable')
    setState(stateAfter[outcome])
  }
  return {
    state,
    statuses: { isPending, isSlow: isPending && isSlow, isUnreachable },
    actions: { handleConfirm, handleGoBack, handleContactSupport: () => handleWhatsappContactCF() },
  }
}
