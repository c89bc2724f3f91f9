import { ToastsContext, ToastVariant } from '@kuvo/ui-components'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useIsFocused } from '@react-navigation/native'
import { use, useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { v4 } from 'uuid'
import { ErrorToast } from '../../feedback/ErrorToast'
import { InfoToast } from '../../feedback/InfoToast'

/** Tells once how the choice of an address ended, when its person is back on the screen that asked for it. */
export function useUpdatedAddressToast(isUpdated?: boolean, hasFailed?: boolean) {
  const { showToast, removeToast } = use(ToastsContext)
  const navigation = useKuvoNavigation()
  const isFocused = useIsFocused()
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.toasts' })

  useEffect(() => {
    if (!isFocused || isUpdated !== true) return
    showToast({ message: <InfoToast description={t('address-updated.description')} /> })
    navigation.setParams?.({ showUpdatedAddressToast: undefined })
  }, [isFocused, isUpdated, showToast, navigation, t])

  useEffect(() => {
    if (!isFocused || hasFailed !== true) return
    const id = `select-address-error-toast-${v4()}`
    showToast({
      id,
      variant: ToastVariant.error,
      message: (
        <ErrorToast
          title={t('address-select-error.title')}
          description={t('address-select-error.description')}
          onPress={() => removeToast(id)}
        />
      ),
    })
    navigation.setParams?.({ showUpdatedAddressErrorToast: undefined })
  }, [isFocused, hasFailed, showToast, removeToast, navigation, t])
}
