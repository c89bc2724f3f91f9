import { type GqlClient, request } from '@kuvo/data-access-graphql'
import type {
  AddDepositsFavoriteInput,
  AddFavoriteAccountInput,
  AuthorizePseTransactionInput,
  DeleteFavoriteAccountInput,
  DepositsCreateAchTransferInput,
  DepositsCreateBreBTransferInput,
  DepositsCreateInternalTransferInput,
  DepositsCreateWithdrawalSimulationInput,
  DepositsDecodeBreBQrInput,
  DepositsResolveBreBKeyInput,
  GetDepositsFavoriteAccountsByAccountNumberInput,
  GetDepositsFavoriteAccountsInput,
  GetPseConfirmationDetailsInput,
  GetThreeDsConfirmationDetailsInput,
  GetTransactionIdInput,
  GetTransactionIdPSEInput,
  UpdateFavoriteAccountInput,
} from '@kuvo/shared-bff-util-documents'
import {
  getAccountByAccountNumberAdapter,
  getPocketsAdapter,
  getTransactionDetailV2,
} from '@kuvo/shared-feature-deposits-account'
import { capture } from '../sessionMonitor'
import { GqlOperations } from './GqlOperations'

const { query, mutation } = GqlOperations

interface Question<Input> {
  gqlClient: GqlClient
  input: Input
}

/** What moves money: the same key, the same transfer. */
interface Order<Input> extends Question<Input> {
  idempotencyKey: string
}

const decodeBreBQrAdapter = (gqlClient: GqlClient, input: DepositsDecodeBreBQrInput) =>
  request(gqlClient, query.GET_BRE_B_DECODED_QR_QUERY, {
    variables: { input },
    failure: 'Error decoding BRE-B QR code',
  })

const getAccountByBreBKeyAdapter = (gqlClient: GqlClient, input: DepositsResolveBreBKeyInput) =>
  request(gqlClient, query.GET_ACCOUNT_BY_BRE_B_KEY_QUERY, {
    variables: { input },
    failure: 'Error getting bre-b key',
  })

const getFavoriteAccountsAdapter = (gqlClient: GqlClient, input?: GetDepositsFavoriteAccountsInput) =>
  request(gqlClient, query.GET_FAVORITE_ACCOUNTS_QUERY, {
    variables: { input },
    failure: 'Failed fetching favorite accounts',
  })

const getFavoriteByAccountAdapter = (gqlClient: GqlClient, input: GetDepositsFavoriteAccountsByAccountNumberInput) =>
  request(gqlClient, query.GET_FAVORITE_ACCOUNT_BY_ACCOUNT_NUMBER_QUERY, {
    variables: { input },
    failure: 'Failed fetching favorite account',
  })

const getPseConfirmationDetails = (gqlClient: GqlClient, variables: { input: GetPseConfirmationDetailsInput }) =>
  request(gqlClient, query.GET_PSE_CONFIRMATION_DETAILS, {
    variables,
    failure: 'Failed getting PSE confirmation details',
  })

const getPseOtpDetails = (gqlClient: GqlClient, variables: { input: GetPseConfirmationDetailsInput }) =>
  request(gqlClient, query.GET_PSE_OTP_DETAILS, { variables, failure: 'Failed getting PSE otp details' })

const getPseTransactionDetail = async ({ gqlClient, input }: Question<GetTransactionIdPSEInput>) =>
  (
    await request(gqlClient, query.GET_PSE_TRANSACTION_QUERY, {
      variables: { input },
      failure: 'Error in getting transaction detail',
    })
  ).getTransactionPSEDetail

const getTransactionDetail = async ({ gqlClient, input }: Question<GetTransactionIdInput>) =>
  (
    await request(gqlClient, query.GET_TRANSACTION_QUERY, {
      variables: { input },
      failure: 'Error in getting transaction detail',
    })
  ).getTransactionDetail

async function createWithdrawalSimulationAdapter({
  gqlClient,
  input,
}: Question<DepositsCreateWithdrawalSimulationInput>) {
  try {
    const answer = await request(gqlClient, query.CREATE_WITHDRAWAL_SIMULATION, {
      variables: { input },
      failure: (reason) => reason || 'Error creating withdrawal simulation',
    })
    return answer.createWithdrawalSimulation
  } catch (error) {
    capture('WITHDRAWAL_SIMULATION', error, { message: error instanceof Error ? error.message : String(error) })
    throw error
  }
}

const authorizePseTransaction = (gqlClient: GqlClient, variables: { input: AuthorizePseTransactionInput }) =>
  request(gqlClient, mutation.AUTHORIZE_PSE_TRANSACTION, { variables, failure: 'Failed authorizing PSE transaction' })

const createAchTransfer = ({ gqlClient, input, idempotencyKey }: Order<DepositsCreateAchTransferInput>) =>
  request(gqlClient, mutation.CREATE_ACH_TRANSFER, {
    variables: { input },
    idempotencyKey,
    failure: 'Error in creating ACH transfer',
  })

const createBreBTransferAdapter = ({ gqlClient, input, idempotencyKey }: Order<DepositsCreateBreBTransferInput>) =>
  request(gqlClient, mutation.CREATE_BRE_B_TRANSFER_MUTATION, {
    variables: { input },
    idempotencyKey,
    failure: 'Error in creating bre-b transfer',
  })

const createInternalTransfer = ({ gqlClient, input, idempotencyKey }: Order<DepositsCreateInternalTransferInput>) =>
  request(gqlClient, mutation.CREATE_INTERNAL_TRANSFER, {
    variables: { input },
    idempotencyKey,
    failure: 'Error in creating internal transfer',
  })

const addDepositsFavoriteAdapter = (gqlClient: GqlClient, input: AddDepositsFavoriteInput) =>
  request(gqlClient, mutation.ADD_DEPOSITS_FAVORITE, {
    variables: { input },
    failure: 'Failed to add deposits favorite',
  })

const addFavoriteAccountAdapter = (gqlClient: GqlClient, input: AddFavoriteAccountInput) =>
  request(gqlClient, mutation.ADD_FAVORITE_ACCOUNT, { variables: { input }, failure: 'Failed to add favorite account' })

const updateFavoriteAccountAdapter = (gqlClient: GqlClient, input: UpdateFavoriteAccountInput) =>
  request(gqlClient, mutation.UPDATE_FAVORITE_ACCOUNT, {
    variables: { input },
    failure: 'Failed to update favorite account',
  })

const deleteFavoriteAccountAdapter = (gqlClient: GqlClient, input: DeleteFavoriteAccountInput) =>
  request(gqlClient, mutation.DELETE_FAVORITE_ACCOUNT, {
    variables: { input },
    failure: 'Failed to delete favorite account',
  })

/** Banks by the code that transfers name them by. */
export async function getBanks(gqlClient: GqlClient) {
  const { getBanks } = await request(gqlClient, query.GET_BANKS_QUERY, {
    failure: (reason) => reason || 'Error in fetching banks - getBanks',
  })
  return getBanks.banks.map(({ name, achCode, logoUrl }) => ({ label: name, value: achCode, logoUrl }))
}

export async function getDocumentTypes(gqlClient: GqlClient) {
  const { getDocumentTypes } = await request(gqlClient, query.GET_DOCUMENT_TYPES_QUERY, {
    failure: (reason) => reason || 'Error in fetching document types - getDocumentTypes',
  })
  return getDocumentTypes.documentTypes.map(({ name, id }) => ({ label: name, value: id }))
}

export const getThreeDsConfirmationDetails = (
  gqlClient: GqlClient,
  variables: { input: GetThreeDsConfirmationDetailsInput },
) =>
  request(gqlClient, query.GET_THREE_DS_CONFIRMATION_DETAILS, {
    variables,
    failure: 'Failed getting three-DS confirmation details',
  })

export const Adapters = {
  addDepositsFavoriteAdapter,
  addFavoriteAccountAdapter,
  authorizePseTransaction,
  createAchTransfer,
  createBreBTransferAdapter,
  createInternalTransfer,
  createWithdrawalSimulationAdapter,
  decodeBreBQrAdapter,
  deleteFavoriteAccountAdapter,
  getAccountByAccountNumberAdapter,
  getAccountByBreBKeyAdapter,
  getFavoriteAccountsAdapter,
  getFavoriteByAccountAdapter,
  getPocketsAdapter,
  getPseConfirmationDetails,
  getPseOtpDetails,
  getPseTransactionDetail,
  getTransactionDetail,
  getTransactionDetailV2,
  updateFavoriteAccountAdapter,
}
