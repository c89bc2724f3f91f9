import { Loading } from '@kuvo/deposits-ui-components'
import { CardStatus } from '@kuvo/shared-bff-util-documents'
import { useServerDecision } from '@kuvo/shared-hooks'
import { useDepositsAccount } from '@kuvo/shared-state'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { FeatureModuleDepositsCardsManagementRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { useReadCard } from '../data/cards'
import { useNeedsCard } from '../layout/useNeedsCard'

/** Leads on once the card is active, or after a while: then it's still on its way there. */
function usePhysicalCardActivationLoading() {
  const { accountId, cardId } = useDepositsAccount()
  const navigation = useKuvoNavigation()
  const readCard = useReadCard()
  useNeedsCard()
  useServerDecision({
    ask: () => readCard({ accountId, cardId }),
    isDecided: ({ getCardDetails }) => getCardDetails.cardStatus !== CardStatus.Created,
    everyMs: timeToMilliseconds(3, TIME_UNIT.second),
    forMs: timeToMilliseconds(15, TIME_UNIT.second),
    enabled: cardId !== '',
    onEnd: () => navigation.replace(Routes.PHYSICAL_CARD_ACTIVATION_FEEDBACK),
  })
}

export function PhysicalCardActivationLoading() {
  const { t } = useTranslation('feature-module-cards-management', {
    keyPrefix: 'cards-management.screens.physical-card-activation-loading',
  })
  usePhysicalCardActivationLoading()
  return <Loading title={t('title')} description={t('description')} />
}
