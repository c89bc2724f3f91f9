import { CardStatus, CardType } from '@kuvo/shared-bff-util-documents'
import { useRefetchOnReturn } from '@kuvo/shared-hooks'
import { DEPOSITS_ACTIONS, useDepositsAccount } from '@kuvo/shared-state'
import {
  FeatureModuleDepositsAccountRoutes,
  FeatureModuleDepositsCardsManagementRoutes as Routes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { useDispatch } from 'react-redux'
import { type AccountCard, useCardCreationOptions, useUserAccountCards } from '../data/cards'
import { contextFor } from '../layout/contextFor'

/** Such a card stays in the list, and pays nothing any more. */
const isSpent = ({ cardStatus }: AccountCard) => cardStatus === CardStatus.Blocked || cardStatus === CardStatus.Expired

function useCardsHome() {
  const { accountId } = useDepositsAccount()
  const dispatch = useDispatch()
  const navigation = useKuvoNavigation()
  const cards = useUserAccountCards({ accountId })
  // A card is ready a while after somebody has asked for it.
  useRefetchOnReturn(cards.refetch)
  const { physical = [], virtual = [], limitNote } = cards.data ?? {}
  const all = [...physical, ...virtual]
  // A block may be lifted: the server knows whether there may be another card meanwhile.
  const options = useCardCreationOptions({ enabled: all.some(isSpent) })
  return {
    data: { physical, virtual, limitNote },
    statuses: {
      isLoading: cards.isPending,
      isError: cards.isLoadingError,
      isEmpty: all.length === 0,
      /** While one is being made nobody should ask for another. */
      isCreationFlowEnabled: all.some(({ cardStatus }) => cardStatus === CardStatus.Inactive),
    },
    /** Whether a card of this kind can be asked for: there is none, or none that pays. */
    isMissing(cardType: CardType) {
      const own = cardType === CardType.Physical ? physical : virtual
      return own.length === 0 || (own.every(isSpent) && !!options.data?.cards.some(({ type }) => type === cardType))
    },
    actions: {
      handleCreateCard: () =>
        navigation.navigate(FeatureModuleDepositsAccountRoutes.CARDS_MANAGEMENT, {
          screen: Routes.CARD_CREATION_OPTIONS,
        }),
      handleCardPress(cardId: string) {
        dispatch(DEPOSITS_ACTIONS.setCardId(cardId))
        navigation.navigate(Routes.CARD_DETAILS)
      },
      handleRetry: () => void cards.refetch(),
    },
  }
}

export const [CardsHomeProvider, useCardsHomeContext] = contextFor(
  useCardsHome,
  'useCardsHomeContext must be used within a CardsHomeProvider',
)
