import { useAuth } from '@kuvo/shared-state'
import { maskEmail } from '@kuvo/util-text-format'
import { useTranslation } from 'react-i18next'
import { ToastContent } from '../toastParts'

interface ToastProps {
  removeToast: () => void
  /** What `failureOf` says of it. */
  failure?: string
}

/** What became of a certificate's request. */
export function Toast({ removeToast, failure }: ToastProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'good-standing-certificates.toast' })
  const email = maskEmail(useAuth().email)
  if (failure) {
    const lines = [t('error.message', { context: failure })]
    return <ToastContent lines={lines} dismiss={t('error.dismiss')} removeToast={removeToast} />
  }
  const lines = email ? [t('success.message'), email] : [t('success.message-without-email')]
  return <ToastContent lines={lines} dismiss={t('success.dismiss')} removeToast={removeToast} />
}
