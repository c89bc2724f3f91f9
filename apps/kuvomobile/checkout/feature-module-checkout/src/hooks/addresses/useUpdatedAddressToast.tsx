import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { useNotices } from '../../feedback/useNotices'

/** Tells once how the choice of an address ended, when its person is back on the screen that asked for it. */
export function useUpdatedAddressToast(isUpdated?: boolean, hasFailed?: boolean) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.toasts' })
  const navigation = useKuvoNavigation()
  const isFocused = useIsFocused()
  const { tell, tellFailure } = useNotices()

  const tellOutcome = useEffectEvent(() => {
    if (isUpdated) tell(t('address-updated.description'))
    if (hasFailed) {
      const texts = { title: t('address-select-error.title'), description: t('address-select-error.description') }
      tellFailure({ purpose: 'select-address-error-toast', ...texts })
    }
    navigation.setParams?.({ showUpdatedAddressToast: undefined, showUpdatedAddressErrorToast: undefined })
  })
  const hasOutcome = isUpdated === true || hasFailed === true
  useEffect(() => {
    if (isFocused && hasOutcome) tellOutcome()
  }, [isFocused, hasOutcome])
}
