import { useApolloClient } from '@kuvo/data-access-graphql'
import { markInTurn } from '@kuvo/shared-hooks'
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { type getMerchantProfile, setFavoriteMerchant } from '../services/merchants'
import { profileKey } from './useMerchantProfile'

type Answer = Awaited<ReturnType<typeof getMerchantProfile>>

/** Marks a merchant, or takes the mark away. It shows at once. */
export function useToggleMerchantFavorite({ merchantSlug, clientId }: { merchantSlug: string; clientId?: string }) {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  const queryKey = profileKey(merchantSlug, clientId)
  const show = (isFavorite: boolean) =>
    queryClient.setQueryData<Answer>(queryKey, (answer) =>
      answer?.profile ? { ...answer, profile: { ...answer.profile, isFavorite } } : answer,
    )
  return useMutation({
    onMutate: async (isFavorite: boolean) => {
      // An answer on its way would bring the old mark back.
      await queryClient.cancelQueries({ queryKey })
      show(isFavorite)
    },
    mutationFn: (isFavorite) =>
      markInTurn({
        id: `merchant ${merchantSlug}`,
        isFavorite,
        send: () => setFavoriteMerchant({ gqlClient, input: { merchantSlug, isFavorite } }),
        show,
      }),
  })
}
