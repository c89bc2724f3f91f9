import {
  EarlierRequestOpenError,
  type GqlClient,
  isOutcomeUnknown,
  request,
  useApolloClient,
  useIdempotencyKey,
} from '@kuvo/data-access-graphql'
import {
  type CreateCorresponsalTransactionInput,
  type CreateNequiTransactionInput,
  type CreatePSETransactionInput,
  type GetCorresponsalPinStatusInput,
  type GetTransactionStatusInput,
  gql,
} from '@kuvo/shared-bff-util-documents'
import { delay } from '@kuvo/utils'
import { TransactionStatusValues } from '../constants'
import { forgetOpenPayment, type OpenPayment, readOpenPayment, storeOpenPayment } from './openPayment'

export const CREATE_PSE_TRANSACTION = gql(`
  mutation createPSETransaction($createPSETransactionInput: CreatePSETransactionInput!) {
    createPSETransaction(createPSETransactionInput: $createPSETransactionInput) {
      reference
    }
  }
`)
export const CREATE_CORRESPONSAL_TRANSACTION = gql(`
  mutation createCorresponsalTransaction($createCorresponsalTransactionInput: CreateCorresponsalTransactionInput!) {
    createCorresponsalTransaction(createCorresponsalTransactionInput: $createCorresponsalTransactionInput) {
      reference
    }
  }
`)
export const CREATE_NEQUI_TRANSACTION = gql(`
  mutation createNequiTransaction($createNequiTransactionInput: CreateNequiTransactionInput!) {
    createNequiTransaction(createNequiTransactionInput: $createNequiTransactionInput) {
      reference
    }
  }
`)
export const GET_TRANSACTION_STATUS = gql(`
  query getTransactionStatus($getTransactionStatusInput: GetTransactionStatusInput!) {
    getTransactionStatus(getTransactionStatusInput: $getTransactionStatusInput) {
      id
      amount
      status
      paymentMethod
      asyncPaymentURL
      statusReason
    }
  }
`)
export const GET_CORRESPONSAL_PIN_STATUS = gql(`
  query getCorresponsalPinStatus($getCorresponsalPinStatusInput: GetCorresponsalPinStatusInput!) {
    getCorresponsalPinStatus(getCorresponsalPinStatusInput: $getCorresponsalPinStatusInput) {
      transactionId
      status
      businessAgreementCode
      paymentIntentionIdentifier
      amount
      expirationDate
    }
  }
`)

type Order =
  | { method: 'PSE'; input: CreatePSETransactionInput }
  | { method: 'CORRESPONSAL'; input: CreateCorresponsalTransactionInput }
  | { method: 'NEQUI'; input: CreateNequiTransactionInput }

/** A wallet that was asked may pay with nobody looking. The others wait for somebody to pay them. */
type WalletOrder = Extract<Order, { method: 'NEQUI' }>

const { PENDING, APPROVED, ERROR } = TransactionStatusValues

export const isPending = (transaction: Pick<TransactionStatus, 'status'> | null | undefined) =>
  transaction?.status === PENDING

/** Nothing moves any more. */
export const isFinal = (status: string | undefined) => status === APPROVED || status === ERROR

/**
 * The repayment's transactions. Each creation pays once what a person wants once: the answer names the new transaction,
 * or an earlier one that may still take the money.
 */
export function useTransaction() {
  const gqlClient = useApolloClient()
  const { send, settle } = useIdempotencyKey<Order, WalletOrder | undefined>('repayment', {
    endsLater: true,
    remember: (order) => (order.method === 'NEQUI' ? order : undefined),
  })

  async function begin(order: Order): Promise<OpenPayment> {
    const reference = await insist(() => send(order, (idempotencyKey) => place(gqlClient, order, idempotencyKey)))
    const payment = { method: order.method, reference }
    await storeOpenPayment(payment)
    return payment
  }

  async function create(order: Order) {
    // The same again after a failure is another payment. One that arrived while the app was closed, perhaps behind the
    // bank's own, is the same still: its result comes first, before anybody pays twice.
    const last = await readOpenPayment()
    if (last && (await insist(() => hasFailed(gqlClient, last)))) await end(last.reference)
    try {
      return await begin(order)
    } catch (error) {
      if (!(error instanceof EarlierRequestOpenError)) throw error
      const earlier = error.earlier && (await findOut(error.earlier))
      if (earlier) return earlier
      await settle(error)
      return begin(order)
    }
  }

  /** What became of an order without an answer; nothing if it was refused. */
  const findOut = (order: WalletOrder) =>
    begin(order).catch((error) => {
      if (isOutcomeUnknown(error)) throw error
    })

  /** The person knows how this payment ended. */
  async function end(reference: string) {
    if ((await readOpenPayment())?.reference !== reference) return
    await settle()
    await forgetOpenPayment()
  }

  return {
    createPSETransaction: (input: CreatePSETransactionInput) => create({ method: 'PSE', input }),
    createCorresponsalTransaction: (input: CreateCorresponsalTransactionInput) =>
      create({ method: 'CORRESPONSAL', input }),
    createNequiTransaction: (input: CreateNequiTransactionInput) => create({ method: 'NEQUI', input }),
    getCorresponsalPINStatus: (input: GetCorresponsalPinStatusInput) => getPinStatus(gqlClient, input),
    end,
  }
}

async function place(gqlClient: GqlClient, { method, input }: Order, idempotencyKey: string) {
  const options = { failure: 'Error creating the payment', idempotencyKey }
  switch (method) {
    case 'PSE': {
      const variables = { createPSETransactionInput: input }
      return (await request(gqlClient, CREATE_PSE_TRANSACTION, { variables, ...options })).createPSETransaction
        .reference
    }
    case 'CORRESPONSAL': {
      const variables = { createCorresponsalTransactionInput: input }
      return (await request(gqlClient, CREATE_CORRESPONSAL_TRANSACTION, { variables, ...options }))
        .createCorresponsalTransaction.reference
    }
    case 'NEQUI': {
      const variables = { createNequiTransactionInput: input }
      return (await request(gqlClient, CREATE_NEQUI_TRANSACTION, { variables, ...options })).createNequiTransaction
        .reference
    }
  }
}

const PAUSES_MS = [500, 1500]
/** A request without any answer takes half a minute: once more, and no third time, while somebody waits. */
const PATIENCE_MS = 45_000

/** Asks again after a lost answer. Only a repeated question tells what became of it. */
async function insist<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const since = Date.now()
  for (const pause of PAUSES_MS) {
    try {
      return await ask()
    } catch (error) {
      if (error instanceof EarlierRequestOpenError || !isOutcomeUnknown(error)) throw error
      if (Date.now() - since > PATIENCE_MS) throw error
      await delay(pause)
    }
  }
  return ask()
}

async function hasFailed(gqlClient: GqlClient, { method, reference }: OpenPayment) {
  const ask = method === 'CORRESPONSAL' ? getPinStatus : getStatus
  const transaction = await ask(gqlClient, { reference })
  // What the server has lost can't be paid any more, except by a wallet that was asked already.
  return transaction ? transaction.status === ERROR : method !== 'NEQUI'
}

export const getStatus = async (gqlClient: GqlClient, getTransactionStatusInput: GetTransactionStatusInput) =>
  (
    await request(gqlClient, GET_TRANSACTION_STATUS, {
      variables: { getTransactionStatusInput },
      failure: 'Error getting the transaction status',
      partial: true,
    })
  ).getTransactionStatus

export type TransactionStatus = NonNullable<Awaited<ReturnType<typeof getStatus>>>

export const getPinStatus = async (
  gqlClient: GqlClient,
  getCorresponsalPinStatusInput: GetCorresponsalPinStatusInput,
) =>
  (
    await request(gqlClient, GET_CORRESPONSAL_PIN_STATUS, {
      variables: { getCorresponsalPinStatusInput },
      failure: 'Error getting the PIN status',
      partial: true,
    })
  ).getCorresponsalPinStatus

export type CorresponsalPinStatus = NonNullable<Awaited<ReturnType<typeof getPinStatus>>>
