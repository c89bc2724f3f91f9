import { SuccessToast } from '@kuvo/deposits-ui-components'
import { ToastsContext, ToastVariant } from '@kuvo/ui-components'
import { snackbar } from '@kuvo/ui-kit'
import { setStringAsync } from 'expo-clipboard'
import { use } from 'react'
import { useTranslation } from 'react-i18next'

const TOAST = 'bre-b-key-copied'

/** Copies a key as it is, and says so. */
export function useCopyKey() {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.copy' })
  const { showToast, removeToast } = use(ToastsContext)
  return async (keyValue: string) => {
    // A browser may refuse it.
    const isCopied = await setStringAsync(keyValue).catch(() => false)
    if (!isCopied) return snackbar({ description: t('failed') })
    const message = <SuccessToast title={t('copied')} onClose={() => removeToast(TOAST)} />
    return showToast({ id: TOAST, variant: ToastVariant.success, message })
  }
}
