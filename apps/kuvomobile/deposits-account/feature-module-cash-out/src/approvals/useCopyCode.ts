import { snackbar } from '@kuvo/ui-kit'
import { setStringAsync } from 'expo-clipboard'
import { useTranslation } from 'react-i18next'

export function useCopyCode() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.components.code' })
  return async (code: string) => {
    // A browser may refuse it.
    const isCopied = await setStringAsync(code).catch(() => false)
    snackbar({ description: t(isCopied ? 'copied' : 'not-copied') })
  }
}
