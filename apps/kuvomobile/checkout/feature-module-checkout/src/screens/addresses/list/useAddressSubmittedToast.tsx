import { ToastsContext } from '@kuvo/ui-components'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useIsFocused } from '@react-navigation/native'
import { use, useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { InfoToast } from '../../../feedback/InfoToast'

interface Submitted {
  showAddSubmittedToast?: boolean
  showUpdateSubmittedToast?: boolean
}

/** Tells once what the form has done, when its person is back on the list. */
export function useAddressSubmittedToast({ showAddSubmittedToast, showUpdateSubmittedToast }: Submitted) {
  const { showToast } = use(ToastsContext)
  const navigation = useKuvoNavigation()
  const isFocused = useIsFocused()
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.toasts' })

  useEffect(() => {
    if (!isFocused) return
    if (showAddSubmittedToast) {
      showToast({ message: <InfoToast description={t('address-add-submitted.description')} /> })
      navigation.setParams({ showAddSubmittedToast: undefined })
    } else if (showUpdateSubmittedToast) {
      showToast({ message: <InfoToast description={t('address-update-submitted.description')} /> })
      navigation.setParams({ showUpdateSubmittedToast: undefined })
    }
  }, [isFocused, showAddSubmittedToast, showUpdateSubmittedToast, showToast, navigation, t])
}
