import { AuthLayoutStyles, KuvoLoader } from '@kuvo/ui-components'
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { usePseTransactionStatusPolling } from './usePseTransactionStatusPolling'

/** Most banks have answered by then. */
const SHORT_MS = 5000
/** Also without any answer nobody is asked longer. */
const LONGEST_MS = 45_000

interface ConfirmingProps
  extends Pick<Parameters<typeof usePseTransactionStatusPolling>[0], 'applicationId' | 'token' | 'onResolved'> {
  /** Shows to whoever waits longer: they may go elsewhere meanwhile. */
  children: ReactNode
}

/** Asks for the bank's word for half a minute. */
export function Confirming({ children, ...question }: ConfirmingProps) {
  const { t } = useTranslation('feature-module-checkout-pse')
  const [isLong, setIsLong] = useState(false)
  usePseTransactionStatusPolling({ ...question, enabled: true })
  const giveUp = useEffectEvent(() => question.onResolved())
  useEffect(() => {
    const timers = [setTimeout(() => setIsLong(true), SHORT_MS), setTimeout(() => giveUp(), LONGEST_MS)]
    return () => {
      for (const timer of timers) clearTimeout(timer)
    }
  }, [])
  if (isLong) return children
  return (
    <AuthLayoutStyles.Container>
      <KuvoLoader message={t('confirming')} />
    </AuthLayoutStyles.Container>
  )
}
