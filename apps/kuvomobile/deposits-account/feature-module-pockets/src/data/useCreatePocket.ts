import { useApolloClient, useIdempotencyKey } from '@kuvo/data-access-graphql'
import type { CreatePocketInput } from '@kuvo/shared-bff-util-documents'
import { useRefreshSavings } from '@kuvo/shared-feature-deposits-account'
import { useDepositsAccount } from '@kuvo/shared-state'
import { useMutation } from '@tanstack/react-query'
import { Adapters } from './adapters'
import { CreatePocketException } from './exceptions'
import { type CreationNote, POCKET_CREATION, type WantedPocket, wantedOf } from './openPockets'
import { orRefused } from './refusals'
import { isGone } from './usePocketCreationOutcome'

interface Order {
  input: CreatePocketInput
  /** The person knows that an earlier pocket may still come, and wants this one too. */
  isAnother?: boolean
}

/** Creates a pocket with its first money: once, however often somebody presses or an answer gets lost. */
export function useCreatePocket() {
  const gqlClient = useApolloClient()
  const refresh = useRefreshSavings()
  const { accountId } = useDepositsAccount()
  const { send, find, settle } = useIdempotencyKey<WantedPocket, CreationNote>(POCKET_CREATION, {
    endsLater: true,
    remember: ({ amount }) => ({ accountId, amount }),
  })

  async function create({ input, isAnother = false }: Order) {
    const place = async (idempotencyKey: string) => {
      const { accountId } = orRefused(await Adapters.createPocket(gqlClient, { input, idempotencyKey }))
      // The answer doesn't name the first money's transfer, which the server finds by this request's key.
      const transactionId = input.initialTransferAmount ? idempotencyKey : undefined
      return { pocketId: accountId ?? '', transactionId, reference: accountId }
    }
    const wanted = wantedOf(input)
    try {
      const earlier = await find(wanted)
      // Else the new one would get its answer.
      if (earlier && (await isGone(gqlClient, earlier).catch(() => false))) await settle(earlier)
      return await send(wanted, place, { isAnother, isPatient: true })
    } catch (error) {
      throw new CreatePocketException(error)
    }
  }
  return useMutation({ mutationFn: create, onSettled: () => refresh() })
}
