import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { useNotices } from '../../feedback/useNotices'

export function useAddressFailure() {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.toasts.address-select-error' })
  const { tellFailure } = useNotices()
  return () => tellFailure({ purpose: 'select-address-error-toast', title: t('title'), description: t('description') })
}

/** Tells once how the choice of an address ended, when its person is back on the screen that asked for it. */
export function useUpdatedAddressToast(isUpdated?: boolean, hasFailed?: boolean) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.toasts' })
  const navigation = useKuvoNavigation()
  const isFocused = useIsFocused()
  const { tell } = useNotices()
  const tellFailure = useAddressFailure()

  const tellOutcome = useEffectEvent(() => {
    if (isUpdated) tell(t('address-updated.description'))
    if (hasFailed) tellFailure()
    navigation.setParams?.({ showUpdatedAddressToast: undefined, showUpdatedAddressErrorToast: undefined })
  })
  const hasOutcome = isUpdated === true || hasFailed === true
  useEffect(() => {
    if (isFocused && hasOutcome) tellOutcome()
  }, [isFocused, hasOutcome])
}
