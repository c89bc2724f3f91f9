import { KuvoLoader } from '@kuvo/ui-components'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { usePseTransactionStatusPolling } from './usePseTransactionStatusPolling'

/** Also without any answer nobody waits longer. */
const LONGEST_MS = 45_000

type Question = Pick<Parameters<typeof usePseTransactionStatusPolling>[0], 'applicationId' | 'token' | 'onResolved'>

/** Waits half a minute for the bank's word. */
export function Confirming(question: Question) {
  const { t } = useTranslation('feature-module-checkout-pse')
  usePseTransactionStatusPolling({ ...question, enabled: true })
  const giveUp = useEffectEvent(() => question.onResolved())
  useEffect(() => {
    const timer = setTimeout(() => giveUp(), LONGEST_MS)
    return () => clearTimeout(timer)
  }, [])
  return <KuvoLoader message={t('confirming')} />
}
