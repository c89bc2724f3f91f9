import { type GqlClient, request } from '@kuvo/data-access-graphql'
import type {
  DepositsAddBreBKeyInput,
  DepositsBlockBreBKeyInput,
  DepositsDeleteBreBKeyInput,
  DepositsGetAccountBreBKeysInput,
} from '@kuvo/shared-bff-util-documents'
import { GqlOperations } from './GqlOperations'

const { mutation, query } = GqlOperations

export const addBreBKeyAdapter = (gqlClient: GqlClient, input: DepositsAddBreBKeyInput, idempotencyKey: string) =>
  request(gqlClient, mutation.ADD_BRE_B_KEY_MUTATION, {
    variables: { input },
    idempotencyKey,
    failure: 'Failed adding BRE-B key',
  })

export const blockBreBKeyAdapter = (gqlClient: GqlClient, input: DepositsBlockBreBKeyInput, idempotencyKey: string) =>
  request(gqlClient, mutation.BLOCK_BRE_B_KEY_MUTATION, {
    variables: { input },
    idempotencyKey,
    failure: 'Failed blocking BRE-B key',
  })

export const deleteBreBKeyAdapter = (gqlClient: GqlClient, input: DepositsDeleteBreBKeyInput, idempotencyKey: string) =>
  request(gqlClient, mutation.DELETE_BRE_B_KEY_MUTATION, {
    variables: { input },
    idempotencyKey,
    failure: 'Failed deleting BRE-B key',
  })

export const getAccountBreBKeysAdapter = (gqlClient: GqlClient, input: DepositsGetAccountBreBKeysInput) =>
  request(gqlClient, query.GET_ACCOUNT_BRE_B_KEYS_QUERY, {
    variables: { input },
    failure: 'Failed fetching BRE-B keys',
  })

export const Adapters = {
  addBreBKeyAdapter,
  blockBreBKeyAdapter,
  deleteBreBKeyAdapter,
  getAccountBreBKeysAdapter,
}
