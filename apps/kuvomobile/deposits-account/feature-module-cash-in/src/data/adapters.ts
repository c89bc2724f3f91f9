import { type GqlClient, request } from '@kuvo/data-access-graphql'
import type {
  DepositsCreateBreBQrInput,
  GetTransactionIdPSEInput,
  InitiatePseDepositInput,
} from '@kuvo/shared-bff-util-documents'
import { GqlOperations } from './GqlOperations'

const { query, mutation } = GqlOperations

const getPseBanksAdapter = (gqlClient: GqlClient) =>
  request(gqlClient, query.GET_ACH_PSE_BANKS, { failure: 'Failed fetching PSE banks' })

const getPseTransactionDetail = async ({
  gqlClient,
  input,
}: {
  gqlClient: GqlClient
  input: GetTransactionIdPSEInput
}) =>
  (
    await request(gqlClient, query.GET_PSE_TRANSACTION_QUERY, {
      variables: { input },
      failure: 'Error in getting transaction detail',
    })
  ).getTransactionPSEDetail

const initiatePseDepositAdapter = (gqlClient: GqlClient, input: InitiatePseDepositInput, idempotencyKey: string) =>
  request(gqlClient, mutation.INITIATE_PSE_DEPOSIT, {
    variables: { input },
    idempotencyKey,
    failure: 'Failed initiating PSE deposit',
  })

const createBreBQrAdapter = async ({
  gqlClient,
  input,
  idempotencyKey,
}: {
  gqlClient: GqlClient
  input: DepositsCreateBreBQrInput
  idempotencyKey: string
}) =>
  (
    await request(gqlClient, mutation.CREATE_BRE_B_QR_MUTATION, {
      variables: { input },
      idempotencyKey,
      failure: 'Error creating Bre-B QR',
    })
  ).createBreBQr

export const Adapters = {
  getPseBanksAdapter,
  getPseTransactionDetail,
  initiatePseDepositAdapter,
  createBreBQrAdapter,
}
