import { SuccessToast } from '@kuvo/deposits-ui-components'
import { ToastsContext, ToastVariant, Touchable } from '@kuvo/ui-components'
import { Icon, IconName, snackbar } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { setStringAsync } from 'expo-clipboard'
import { use } from 'react'
import { useTranslation } from 'react-i18next'

const TOAST = 'bre-b-key-copied'

/** Copies a key as it is, and says so. */
export function CopyPressable({ keyValue }: { keyValue: string }) {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.copy' })
  const { showToast, removeToast } = use(ToastsContext)
  async function copy() {
    // A browser may refuse it.
    const isCopied = await setStringAsync(keyValue).catch(() => false)
    if (!isCopied) return snackbar({ description: t('failed') })
    const message = <SuccessToast title={t('copied')} onClose={() => removeToast(TOAST)} />
    return showToast({ id: TOAST, variant: ToastVariant.success, message })
  }
  return (
    <Touchable aria-label={t('copy')} onPress={() => void copy()} style={useStyles().tile}>
      <Icon name={IconName.Copy} color="interactive" />
    </Touchable>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors } }) => ({
  tile: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.md,
    backgroundColor: colors.kuvo[50],
  },
}))
