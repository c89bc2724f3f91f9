import type { Context, Domain } from '../../core/domain.ts'
import { notFound } from '../../core/errors.ts'
import { identity } from '../lending/people.ts'
import { logoOf, type Operator, operators } from './operators.ts'
import { findTopUp, nextPaymentDate, topUp, topUpsState, usedForTopUps } from './topUps.ts'

const COLOMBIA = -5 * 60 * 60_000

/** 2026-02-05, as it is in Colombia. */
const dayOf = (date: Date) => new Date(date.getTime() + COLOMBIA).toISOString().slice(0, 10)

export default {
  state: topUpsState,
  people: { ximena: { ...identity(49, 'Ximena', 'Barrera'), about: 'Ha recargado celulares con su cupo' } },

  resolvers: {
    Query: {
      getTopUps: () => ({ topUps: operators }),

      getTopUpByCompany: (_, { companyCode }) => {
        const operator = operators.find((operator) => operator.companyCode === companyCode)
        if (!operator) throw notFound('There is no such operator')
        return operator
      },

      getTopUpCreditSummary: (_, __, { person }) => ({
        totalAmount: usedForTopUps(person),
        nextPaymentDate: dayOf(nextPaymentDate(person)),
      }),

      getRecentTopUpPayments: (_, __, { person, stateOf }) => ({
        payments: stateOf(topUpsState, person)
          .filter(({ status }) => status !== 'FAILED')
          .map(({ date, ...payment }) => ({
            ...payment,
            operatorName: operators.find(({ companyCode }) => companyCode === payment.companyCode)?.companyName,
            dateTime: date.toISOString(),
          })),
      }),

      getBillTopUpOperation: (_, { operationId }, { person }) => {
        const found = findTopUp(person, operationId)
        if (!found) throw notFound('There is no such top-up')
        return { ...found, externalTransactionId: found.status === 'CONFIRMED' ? found.paymentId.slice(0, 8) : null }
      },
    },

    Mutation: {
      createTopUpPayment: (_, { input }, { person, idempotencyKey: _key }) => {
        const made = topUp(person, input)
        return person.topUpAnswer === 'whole' ? made : { ...made, operationId: null, status: null }
      },
    },

    TopUpCompany: {
      companyLogo: (operator: Operator, _, context: Context) => logoOf(operator, context),
      identifiers: () => [{ name: 'IDC', helpText: 'Número de celular' }],
    },
  },
} satisfies Domain
