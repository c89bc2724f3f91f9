import { valibotResolver } from '@hookform/resolvers/valibot'
import type { TFunction } from 'i18next'
import { useEffect, useEffectEvent } from 'react'
import { useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { maxLength, nonEmpty, object, pipe, string, trim } from 'valibot'
import { useBanks, useBanksCache } from '../banks/banks'
import { useCashOutForm } from '../flow/CashOutProvider'
import { capture } from '../sessionMonitor'
import { useAddDepositsFavorite, useAddFavoriteAccount, useGetFavoriteAccounts } from './favorites'
import { mapFormValuesToAddAccountToFavoriteInput, mapFormValuesToAddFavoriteInput } from './mappers'

export const MAX_NICKNAME_LENGTH = 30

const addFavoritesSchema = (t: TFunction) =>
  object({
    nickname: pipe(
      string(),
      trim(),
      nonEmpty(t('errors.required')),
      maxLength(MAX_NICKNAME_LENGTH, t('errors.max-error')),
    ),
  })

/** Saves whom the money went to: under a name of their own, or beside the accounts that they have there already. */
export function useCashOutAddFavorites() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.add-favorites' })
  const flow = useCashOutForm()
  const { destinationAccount, method } = flow.getValues()
  const { control, handleSubmit } = useForm({
    defaultValues: { nickname: '' },
    resolver: valibotResolver(addFavoritesSchema(t)),
  })
  const create = useAddDepositsFavorite()
  const addAccount = useAddFavoriteAccount()
  useBanks()
  const { getBankNameById } = useBanksCache()

  // The same person by their document: two people may have one name.
  const document = destinationAccount?.holder.nationalIdentification?.number
  const known = useGetFavoriteAccounts({ search: document }, { enabled: Boolean(document), gcTime: 0 })
  const found = known.data?.getFavoriteAccounts.edges.find(({ node }) => node.documentNumber === document)?.node
  // Who has just been saved here is in the list, too.
  const favorite = create.isIdle ? found : undefined
  const isLooking = Boolean(document) && known.isPending && !known.isError

  const note = (error: unknown) => capture('CASH_OUT_ADD_FAVORITES', error)
  function addAccountToFavorite() {
    const input = { ...flow.getValues(), favoriteId: favorite?.id }
    addAccount.mutate(mapFormValuesToAddAccountToFavoriteInput(input, getBankNameById), { onError: note })
  }
  const addAtOnce = useEffectEvent(addAccountToFavorite)
  const favoriteId = favorite?.id
  useEffect(() => {
    if (favoriteId) addAtOnce()
  }, [favoriteId])

  const submit = handleSubmit(({ nickname }) =>
    create.mutate(mapFormValuesToAddFavoriteInput(flow.getValues(), nickname, getBankNameById), { onError: note }),
  )
  return {
    actions: {
      addAccountToFavorite,
      createFavorite: () => void submit(),
      onLookAgain: () => void known.refetch(),
    },
    statuses: {
      isLooking,
      hasLookFailed: known.isError,
      isClientFavorite: favorite !== undefined,
      isCreated: create.isSuccess || addAccount.isSuccess,
      isAddingFavorite: create.isPending || addAccount.isPending,
      hasFailed: create.isError || addAccount.isError,
    },
    data: { control, nickname: favorite?.nickname ?? create.variables?.nickname, method },
  }
}
