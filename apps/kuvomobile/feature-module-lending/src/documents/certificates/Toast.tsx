/*
 * Chooses the texts for the outcome of a certificate's request and leaves their display to
 * `ToastContent`.
 */
import { useAuth } from '@kuvo/shared-state'
import { maskEmail } from '@kuvo/util-text-format'
import { useTranslation } from 'react-i18next'
import { ToastContent } from '../toastParts'

interface ToastProps {
  removeToast: () => void
  type?: 'default' | 'error'
}

/** What became of a certificate's request. */
export function Toast({ removeToast, type = 'default' }: ToastProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'good-standing-certificates.toast' })
  const email = maskEmail(useAuth().email)
  if (type === 'error') {
    return <ToastContent lines={[t('error.message')]} dismiss={t('error.dismiss')} removeToast={removeToast} />
  }
  // The masked address gets a line of its own; without one, a different message is used that
  // doesn't lead up to an address.
  const lines = email ? [t('success.message'), email] : [t('success.message-without-email')]
  return <ToastContent lines={lines} dismiss={t('success.dismiss')} removeToast={removeToast} />
}
