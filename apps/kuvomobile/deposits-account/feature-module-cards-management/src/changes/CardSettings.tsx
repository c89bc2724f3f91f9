import { Option, Sheet } from '@kuvo/deposits-ui-components'
import { AccountProcessType, CardType } from '@kuvo/shared-bff-util-documents'
import { Text } from '@kuvo/ui-kit'
import { FeatureModuleDepositsCardsManagementRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { useOpenGate } from '../access/useOpenGate'
import { useCacheCard } from '../data/cards'

export const SettingsActions = {
  CHANGE_PIN: 'change-pin',
  REPORT_LOST: 'report-lost',
  DELETE_CARD: 'delete-card',
} as const

function useCardSettings() {
  const navigation = useKuvoNavigation()
  const { leaveForGate } = useOpenGate()
  const card = useCacheCard()
  const changePin = {
    name: SettingsActions.CHANGE_PIN,
    onPress: () => leaveForGate(AccountProcessType.ChangeDebitCardPin),
  }
  const reportLost = {
    name: SettingsActions.REPORT_LOST,
    onPress: () => navigation.replace(Routes.CARD_LOST_REPORT),
  }
  const deleteCard = {
    name: SettingsActions.DELETE_CARD,
    onPress: () => leaveForGate(AccountProcessType.DeleteVirtualCard),
  }
  return {
    handleGoBack: () => navigation.goBack(),
    // What has no PIN isn't lost in a taxi either.
    actions: card?.cardType === CardType.Virtual ? [deleteCard] : [changePin, reportLost],
  }
}

export function CardSettings() {
  const { t } = useTranslation('feature-module-cards-management', {
    keyPrefix: 'cards-management.screens.card-settings',
  })
  const { handleGoBack, actions } = useCardSettings()
  return (
    <Sheet label={t('title')} onLeave={handleGoBack}>
      <Text.Title variant="section" role="heading">
        {t('title')}
      </Text.Title>
      <Option.List>
        {actions.map(({ name, onPress }) => (
          <Option.Item key={name} name={t(`options.${name}`)} onPress={onPress} />
        ))}
      </Option.List>
    </Sheet>
  )
}
