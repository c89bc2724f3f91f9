import { BreBKeyType } from '@kuvo/shared-bff-util-documents'
import { FeatureModuleDepositsBreBRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { useCopyKey } from '../../components/useCopyKey'
import { useBreBContext } from '../../zone/BreBContext'
import { useKeyTypeLabel } from '../../zone/keyTypes'

export function useBreBKeyRegisteredFeedback() {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.bre-b-key-registered-feedback' })
  const { selectedKey, setSelectedKey } = useBreBContext()
  const labelOf = useKeyTypeLabel()
  const copy = useCopyKey()
  const navigation = useKuvoNavigation()
  const keyValue = selectedKey?.value ?? ''
  return {
    keyValue,
    keyTypeLabel: labelOf(selectedKey?.type ?? BreBKeyType.Phone),
    handleCopy: () => void copy(keyValue),
    handleGoBack() {
      setSelectedKey(undefined)
      // The road to this key is over: nobody goes back into it.
      navigation.reset({ index: 0, routes: [{ name: FeatureModuleDepositsBreBRoutes.BRE_B_KEYS_HOME }] })
    },
    title: t('title'),
    description: t('description'),
    shareButton: t('share-button'),
    backButton: t('back-button'),
  }
}
