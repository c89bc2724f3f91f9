import { valibotResolver } from '@hookform/resolvers/valibot'
import type { ReactNode } from 'react'
import { useForm } from 'react-hook-form'
import * as v from 'valibot'
import { BreBHooks } from '../../data-access/BreBHooks'
import { useBreBContext } from '../../zone/BreBContext'
import { contextOf } from '../../zone/contextOf'
import { SessionMonitorEvent } from '../../zone/monitor'
import { useKeyChangeSheet } from '../../zone/useKeyChangeSheet'

export const OTHER_REASON_KEY = 'other'

export const CANCEL_REASON_OPTIONS = [
  { key: 'use-another-bank', labelKey: 'use-another-bank' },
  { key: 'bad-experience', labelKey: 'bad-experience' },
  { key: OTHER_REASON_KEY, labelKey: 'other-reason' },
] as const

export const BreBKeyCancelSchema = v.pipe(
  v.object({ reason: v.pipe(v.string(), v.minLength(1, 'required')), otherReason: v.optional(v.string()) }),
  v.forward(
    v.partialCheck(
      [['reason'], ['otherReason']],
      ({ reason, otherReason }) => reason !== OTHER_REASON_KEY || Boolean(otherReason),
      'required',
    ),
    ['otherReason'],
  ),
)

export const BreBKeyCancelDefaultValues = { reason: '', otherReason: '' }

function useBreBKeyCancel() {
  const { accountId, setSelectedKey } = useBreBContext()
  const form = useForm({ defaultValues: BreBKeyCancelDefaultValues, resolver: valibotResolver(BreBKeyCancelSchema) })
  const { mutateAsync } = BreBHooks.useDeleteBreBKey()
  const sheet = useKeyChangeSheet({
    kind: 'cancel',
    action: SessionMonitorEvent.BRE_B_KEY_CANCEL,
    send({ id: keyId }) {
      const { reason, otherReason } = form.getValues()
      return mutateAsync({ accountId, keyId, reason: reason === OTHER_REASON_KEY ? otherReason : reason })
    },
    // Whoever has closed the sheet may have chosen another one by now.
    onDone: ({ id }) => setSelectedKey((selected) => (selected?.id === id ? undefined : selected)),
  })
  return { ...sheet, form }
}

const [Context, useBreBKeyCancelContext] = contextOf<ReturnType<typeof useBreBKeyCancel>>('BreBKeyCancel')

export { useBreBKeyCancelContext }

export const BreBKeyCancelProvider = ({ children }: { children: ReactNode }) => (
  <Context value={useBreBKeyCancel()}>{children}</Context>
)
