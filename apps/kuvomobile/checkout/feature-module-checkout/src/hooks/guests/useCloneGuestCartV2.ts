import { useApolloClient } from '@kuvo/data-access-graphql'
import { cloneGuestCartV2 } from '../../data/cart'
import { useHandOver } from './useHandOver'

interface Phones {
  sourceDeviceId: string
  targetDeviceId: string
}

/** Puts what lies in one phone's cart into another one's. */
export function useCloneGuestCartV2(phones: Phones) {
  const gqlClient = useApolloClient()
  return useHandOver((idempotencyKey) => cloneGuestCartV2({ gqlClient, ...phones, idempotencyKey }))
}
