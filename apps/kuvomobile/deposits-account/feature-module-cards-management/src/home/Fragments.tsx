import { AccountCardLine, type AvailableCardProps } from '@kuvo/deposits-ui-components'
import { CardProductType, CardType } from '@kuvo/shared-bff-util-documents'
import { useTranslation } from 'react-i18next'
import type { AccountCard } from '../data/cards'
import { CARD_PRODUCT_TYPES, CARD_TYPES } from '../details/card/cardData'
import { useCardsHomeContext } from './CardsHomeContext'

/** Draws the rows of a list of cards. */
export const CardItem =
  (
    onCardPress: (cardId: string) => void,
    productTypeLabels: AvailableCardProps['productTypeLabels'],
    statusLabels: AvailableCardProps['statusLabels'],
  ) =>
  ({ item: { cardId, cardType: _, providerCardId: __, ...card } }: { item: AccountCard }) => (
    <AccountCardLine.Available
      key={cardId}
      {...card}
      productTypeLabels={productTypeLabels}
      statusLabels={statusLabels}
      onPress={() => onCardPress(cardId)}
    />
  )

interface EmptyCardListProps {
  cardType?: CardType
  cardProductType?: CardProductType
}

/** In the place of a kind of card that the account doesn't have. */
export function EmptyCardList({
  cardType = CardType.Physical,
  cardProductType = CardProductType.Debit,
}: EmptyCardListProps) {
  const { t } = useTranslation('feature-module-cards-management')
  const { statuses, actions } = useCardsHomeContext()
  if (statuses.isCreationFlowEnabled) return <AccountCardLine.Idle idleText={t('cards.messages.idle')} />
  const type = t(`cards.request.product-type.${CARD_PRODUCT_TYPES[cardProductType]}`)
  const cardOption = t(`cards.request.option-type.${CARD_TYPES[cardType]}`)
  return (
    <AccountCardLine.Unavailable
      title={t('cards.request.title.card', { type, cardOption })}
      addButtonText={t('cards.request.actions.add')}
      onPress={actions.handleCreateCard}
    />
  )
}
