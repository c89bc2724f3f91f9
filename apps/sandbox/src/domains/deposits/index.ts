import type { Domain } from '../../core/domain.ts'
import { money } from '../../core/money.ts'
import { documentsSince } from './documents.ts'
import { faqs } from './faqs.ts'
import { depositsState, ownAccount } from './state.ts'
import { yieldsOf } from './yields.ts'

const isOpen = ({ expirationDate }: { expirationDate: Date }) => expirationDate.getTime() > Date.now()

export default {
  state: depositsState,

  people: {
    sofia: {
      nationalId: '1000000021',
      phone: '3000000021',
      email: 'sofia@correo.test',
      firstName: 'Sofía',
      firstLastName: 'Herrera',
      secondLastName: 'Duque',
      role: 'LEAD',
      about: 'Ahorra en su cuenta; la esperan un pago PSE y un código de compra',
    },
    tomas: {
      nationalId: '1000000022',
      phone: '3000000022',
      email: 'tomas@correo.test',
      firstName: 'Tomás',
      firstLastName: 'Beltrán',
      secondLastName: 'Roa',
      role: 'LEAD',
      about: 'Está abriendo su cuenta de ahorros',
    },
    gloria: {
      nationalId: '1000000023',
      phone: '3000000023',
      email: 'gloria@correo.test',
      firstName: 'Gloria',
      firstLastName: 'Acevedo',
      secondLastName: 'Marín',
      role: 'LEAD',
      about: 'Su cuenta de ahorros está congelada',
    },
  },

  resolvers: {
    Query: {
      getDepositsAccount: (_, __, { person, stateOf }) => {
        const { stage, process, account } = stateOf(depositsState, person)
        return {
          accountStage: stage,
          accountProcess: process,
          accountDetail: account && { ...account, type: 'SAVINGS', balance: { available: money(account.balance) } },
        }
      },

      getPendingNotifications: (_, __, { person, stateOf }) => {
        const { psePayments, cardPurchases } = stateOf(depositsState, person)
        return [
          ...psePayments
            .filter((payment) => payment.status === 'PENDING' && isOpen(payment))
            .map(({ transactionId, expirationDate, otp, amount, seller }) => {
              const common = { id: transactionId, expirationDate: expirationDate.toISOString() }
              return otp
                ? { __typename: 'PseOtpNotification', type: 'PSE_OTP', ...common, otp }
                : {
                    __typename: 'PseConfirmationNotification',
                    type: 'PSE_CONFIRMATION',
                    ...common,
                    amount: money(amount),
                    sellerName: seller,
                  }
            }),
          ...cardPurchases.filter(isOpen).map(({ confirmationId, expirationDate, otp, seller }) => ({
            __typename: 'ThreeDsOtpNotification',
            type: 'THREE_DS_OTP',
            id: confirmationId,
            expirationDate: expirationDate.toISOString(),
            otp,
            seller,
          })),
        ]
      },

      getYieldsDetails: (_, { input: { accountId, year } }, context) => {
        const { balance, openedAt } = ownAccount(accountId, context)
        return yieldsOf(balance, openedAt, year ?? new Date().getUTCFullYear())
      },

      getGeneratedDepositsDocuments: (_, { input: { accountId, documentType } }, context) => ({
        documentsByYear: documentsSince(ownAccount(accountId, context).openedAt, documentType),
      }),

      getRecurringBusinesses: (_, __, { person, stateOf }) => ({
        businesses: stateOf(depositsState, person).recurringBusinesses,
      }),

      getDepositsFaq: (_, { input: { feature } }) => ({
        content: faqs[feature],
        updatedAt: '2026-03-02T15:00:00.000Z',
      }),
    },
  },
} satisfies Domain
