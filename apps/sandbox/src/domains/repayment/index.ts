import type { Context, Domain } from '../../core/domain.ts'
import { badInput, notFound, refusal } from '../../core/errors.ts'
import { sendMessage } from '../../core/inbox.ts'
import { money } from '../../core/money.ts'
import { availability, banks } from './banks.ts'
import { counters } from './counters.ts'
import { createTransaction, endIfExpired, methods, newPin, repaymentState } from './state.ts'

/** The bank's page and a shop's codes exist a moment after the order. */
const QUESTIONS_UNTIL_READY = 2

const ownTransaction = (reference: string, { person, stateOf }: Context) => {
  const transaction = stateOf(repaymentState, person).transactions.find((each) => each.reference === reference)
  if (transaction) {
    endIfExpired(transaction)
    transaction.questions += 1
  }
  return transaction
}

const linkedWallet = ({ person, stateOf }: Context) =>
  stateOf(repaymentState, person).wallets.find(({ status }) => status === 'AVAILABLE')

const inPesos = (amount: number) => money(amount).formatted.full

export default {
  state: repaymentState,
  flags: { PAYMENT_METHODS_AVAILABILITY: { config: availability } },

  resolvers: {
    Query: {
      getTransactionStatus: (_, { getTransactionStatusInput: { reference } }, context) => {
        const transaction = ownTransaction(reference, context)
        if (!transaction) return null
        const { id, amount, status, method, reason, questions } = transaction
        const hasPage = method === 'PSE' && questions >= QUESTIONS_UNTIL_READY
        return {
          id,
          amount,
          status,
          paymentMethod: methods[method],
          asyncPaymentURL: hasPage ? `http://${context.headers.get('host')}/pse/${reference}` : null,
          statusReason: reason,
        }
      },

      getCorresponsalPinStatus: (_, { getCorresponsalPinStatusInput: { reference } }, context) => {
        const transaction = ownTransaction(reference, context)
        if (!transaction?.pin) return null
        const { id, status, amount, pin, questions } = transaction
        const isReady = questions >= QUESTIONS_UNTIL_READY
        return {
          transactionId: id,
          status,
          amount,
          businessAgreementCode: isReady ? pin.agreement : null,
          paymentIntentionIdentifier: isReady ? pin.identifier : null,
          expirationDate: isReady ? pin.expirationDate.toISOString() : null,
        }
      },

      getWompiFinancialInstitutions: () => ({ financialInstitutions: banks }),

      getWompiNequiConfig: (_, __, { headers }) => ({
        presignedAcceptance: { permalink: `http://${headers.get('host')}/web/terminos-de-pago` },
      }),

      getAvailableWompiNequiToken: (_, __, context) => ({ reference: linkedWallet(context)?.reference ?? null }),

      getWompiNequiTokenStatus: (_, { getWompiNequiTokenStatusInput: { reference } }, { person, stateOf }) =>
        stateOf(repaymentState, person).wallets.find((wallet) => wallet.reference === reference),
    },

    Mutation: {
      createPSETransaction: (_, { createPSETransactionInput: input }, { person, stateOf, idempotencyKey }) => {
        const { amount, loanId, redirectUrl, financialInstitutionCode, payer } = input
        if (!idempotencyKey) throw badInput('A payment needs a key')
        const isClosed = availability[0]?.financialInstitutionsStatus?.some(
          (bank) => bank.financialInstitutionCode === financialInstitutionCode && bank.status === 'UNAVAILABLE',
        )
        if (isClosed || !banks.some((bank) => bank.financialInstitutionCode === financialInstitutionCode)) {
          throw refusal('BANK_UNAVAILABLE', 'This bank takes no payments now')
        }
        if (!/^\d{6,10}$/.test(payer.documentNumber)) throw badInput('The document number has 6 to 10 digits')
        if (!/^(https?|zurezova):\/\//.test(redirectUrl)) throw badInput('The return address must be a web page')
        return createTransaction(person, stateOf, { method: 'PSE', amount, loanId, redirectUrl })
      },

      createCorresponsalTransaction: (_, { createCorresponsalTransactionInput: input }, context) => {
        const { person, stateOf, idempotencyKey } = context
        if (!idempotencyKey) throw badInput('A payment needs a key')
        const pin = newPin(person.paymentPinMinutes)
        const transaction = createTransaction(person, stateOf, { method: 'CORRESPONSAL', pin, ...input })
        sendMessage({
          to: person.phone,
          channel: 'push',
          text: `Tienda de pruebas: cobra ${inPesos(transaction.amount)} con el PIN ${pin.identifier}.`,
          link: `/shop/${transaction.reference}`,
        })
        return transaction
      },

      createNequiTransaction: (_, { createNequiTransactionInput: input }, context) => {
        const { person, stateOf, idempotencyKey } = context
        if (!idempotencyKey) throw badInput('A payment needs a key')
        if (!linkedWallet(context)) throw refusal('WALLET_NOT_LINKED', 'There is no linked wallet')
        const transaction = createTransaction(person, stateOf, { method: 'NEQUI', ...input })
        sendMessage({
          to: person.phone,
          channel: 'push',
          text: `Nequi: Kuvo te cobra ${inPesos(transaction.amount)}.`,
          link: `/nequi/${transaction.reference}`,
        })
        return transaction
      },

      createWompiNequiToken: (_, __, { person, stateOf, idempotencyKey }) => {
        const { wallets } = stateOf(repaymentState, person)
        wallets.unshift({ reference: idempotencyKey, status: 'PENDING' })
        sendMessage({
          to: person.phone,
          channel: 'push',
          text: 'Nequi: Kuvo quiere conectarse con tu cuenta.',
          link: `/nequi/${idempotencyKey}`,
        })
        return { reference: idempotencyKey }
      },

      disableWompiNequiToken: (_, { disableWompiNequiTokenInput: { reference } }, { person, stateOf }) => {
        const state = stateOf(repaymentState, person)
        if (!state.wallets.some((wallet) => wallet.reference === reference)) throw notFound('There is no such wallet')
        state.wallets = state.wallets.filter((wallet) => wallet.reference !== reference)
        return { success: true }
      },
    },
  },

  routes: counters,
} satisfies Domain
