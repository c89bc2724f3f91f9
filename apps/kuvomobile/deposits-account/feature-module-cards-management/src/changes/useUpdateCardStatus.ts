import { failureOf, insist, isNotFound, useApolloClient } from '@kuvo/data-access-graphql'
import { AccountProcessType, CardStatus, type UpdateCardStatusInput } from '@kuvo/shared-bff-util-documents'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useDepositsAccount } from '@kuvo/shared-state'
import {
  FeatureModuleDepositsCardsManagementRoutes as Routes,
  useIsInSight,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { forgetChecks } from '../access/passedChecks'
import { Adapters } from '../data/adapters'
import { refreshCards } from '../data/cards'

export const CardUpdateActions = { FREEZE: 'FREEZE', UNFREEZE: 'UNFREEZE', DELETE: 'DELETE' } as const
export type CardUpdateAction = keyof typeof CardUpdateActions

export function useUpdateCardStatus() {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  return useMutation({
    mutationKey: depositsCacheKeys.cards.detail.all(),
    mutationFn: (input: UpdateCardStatusInput) => Adapters.updateCardStatusAdapter(gqlClient, input),
    onSuccess: () => void refreshCards(queryClient),
  })
}

const processes = {
  FREEZE: AccountProcessType.FreezeDebitCard,
  UNFREEZE: AccountProcessType.UnfreezeDebitCard,
  DELETE: AccountProcessType.DeleteVirtualCard,
}

const wanted = { FREEZE: CardStatus.Frozen, UNFREEZE: CardStatus.Active, DELETE: undefined }

/** Does what somebody has confirmed, then shows whether it was done, or the card's own page when there is none any more. */
export function useUpdateCardStatusConfirmation(action: CardUpdateAction) {
  const { accountId, cardId } = useDepositsAccount()
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  const navigation = useKuvoNavigation()
  const isInSight = useIsInSight()
  const { mutateAsync: update } = useUpdateCardStatus()

  /** The card itself tells. */
  async function isDone() {
    try {
      const { getCardDetails } = await insist(() => Adapters.getCardDetailsAdapter(gqlClient, { accountId, cardId }))
      return getCardDetails.cardStatus === wanted[action]
    } catch (error) {
      if (isNotFound(error)) return action === CardUpdateActions.DELETE || 'gone'
      throw error
    }
  }

  return useMutation({
    mutationFn: async () => {
      try {
        const { updateCardStatus } = await update({ accountId, cardId, type: processes[action] })
        if (updateCardStatus.accepted) return true
      } catch (error) {
        if (failureOf(error) === 'unknown') return isDone()
        // The server may want another one.
        forgetChecks()
      }
      // What an earlier try or another phone has done already is refused, and done all the same.
      return isDone().catch(() => false)
    },
    onSuccess: (success) => {
      if (success === 'gone') void refreshCards(queryClient)
      if (!isInSight()) return
      if (success === 'gone') navigation.navigate(Routes.CARD_DETAILS)
      else navigation.replace(Routes.CARD_UPDATE_FEEDBACK, { action, success })
    },
  })
}
