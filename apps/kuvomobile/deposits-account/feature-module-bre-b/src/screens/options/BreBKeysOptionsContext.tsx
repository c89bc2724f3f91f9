import { BreBKeyStatus } from '@kuvo/shared-bff-util-documents'
import { IconName } from '@kuvo/ui-kit'
import { FeatureModuleDepositsBreBRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { useBreBContext } from '../../zone/BreBContext'
import { contextOf } from '../../zone/contextOf'
import { useLeaveSheet } from '../../zone/KeySheet'
import { readable } from '../../zone/keyTypes'

export interface KeyOption {
  key: string
  label: string
  iconName: IconName
  color: 'interactive' | 'danger'
  onPress: () => void
}

function useBreBKeysOptions() {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.bre-b-keys-options' })
  const { selectedKey } = useBreBContext()
  const navigation = useKuvoNavigation()
  // In this sheet's place: what it offers may not fit the key any more.
  const open = (route: string) => () => navigation.replace(route)
  const isBlocked = selectedKey?.status === BreBKeyStatus.Blocked
  const options: KeyOption[] = [
    {
      key: 'edit',
      label: t('edit'),
      iconName: IconName.PencilSimple,
      color: 'interactive',
      onPress: open(Routes.KEYS_EDIT),
    },
    isBlocked
      ? {
          key: 'unblock',
          label: t('unblock'),
          iconName: IconName.Key,
          color: 'interactive',
          onPress: open(Routes.KEYS_UNBLOCK),
        }
      : {
          key: 'block',
          label: t('block'),
          iconName: IconName.Lock,
          color: 'interactive',
          onPress: open(Routes.KEYS_BLOCK),
        },
    { key: 'cancel', label: t('cancel'), iconName: IconName.Trash, color: 'danger', onPress: open(Routes.KEYS_CANCEL) },
  ]
  return { data: { keyValue: selectedKey ? readable(selectedKey) : '', options }, handleClose: useLeaveSheet() }
}

const [Context, useBreBKeysOptionsContext] = contextOf<ReturnType<typeof useBreBKeysOptions>>('BreBKeysOptions')

export { useBreBKeysOptionsContext }

export const BreBKeysOptionsProvider = ({ children }: { children: ReactNode }) => (
  <Context value={useBreBKeysOptions()}>{children}</Context>
)
