import { randomUUID } from 'node:crypto'
import { dayText } from '../../core/dates.ts'
import type { Context, Domain } from '../../core/domain.ts'
import { badInput, notFound, refusal } from '../../core/errors.ts'
import { sendMessage } from '../../core/inbox.ts'
import { money } from '../../core/money.ts'
import { fullName } from '../../core/person.ts'
import { type Loan, stateOfLoan } from '../lending/loan.ts'
import { lendingState } from '../lending/state.ts'
import { pdf, share } from '../lending/statements.ts'
import { allyBySlug } from '../lending/transactions.ts'

/** The loans whose certificate was sent. */
const certificatesState = () => new Set<string>()

const isInGoodStanding = (loan: Loan) => ['CURRENT', 'PAID'].includes(stateOfLoan(loan))
/** There is nothing to certify before the first instalment is paid. */
const canBeCertified = (loan: Loan) => isInGoodStanding(loan) && loan.paidInstalments > 0

const certifiable = (loan: Loan, context: Context) => ({
  loanId: loan.id,
  ally: { id: loan.store, ...allyBySlug(loan.store, context) },
  loanApprovedAmount: loan.amount,
  originationDate: loan.originationDate.toISOString(),
  canBeCertified: canBeCertified(loan),
  isCertified: context.stateOf(certificatesState, context.person).has(loan.id),
})

const loansOf = ({ person, stateOf }: Context) =>
  stateOf(lendingState, person).loans.toSorted((a, b) => b.originationDate.getTime() - a.originationDate.getTime())

export default {
  state: certificatesState,

  resolvers: {
    Query: {
      getLoansInGoodStanding: (_, __, context) =>
        loansOf(context)
          .filter(isInGoodStanding)
          .map((loan) => certifiable(loan, context)),
      getLoanInGoodStanding: (_, { getLoanInGoodStandingInput: loanId }, context) => {
        const loan = loansOf(context).find(({ id }) => id === loanId)
        return loan && isInGoodStanding(loan) ? certifiable(loan, context) : null
      },
    },

    Mutation: {
      generateGoodStandingCertificate: (_, { generateGoodStandingCertificateInput: { loanId, source } }, context) => {
        const { person, headers, stateOf, idempotencyKey } = context
        if (!idempotencyKey) throw badInput('A certificate needs a key')
        if (!source.trim()) throw badInput('A certificate needs a source')
        const loan = loansOf(context).find(({ id }) => id === loanId)
        if (!loan) throw notFound('There is no such loan')
        if (!canBeCertified(loan)) throw refusal('NOT_IN_GOOD_STANDING', 'This loan has nothing to certify')

        const { name } = allyBySlug(loan.store, context)
        const lines = [
          'Certificado de tu compra',
          fullName(person),
          `${name ?? loan.store}, ${money(loan.amount).formatted.full}, del ${dayText(loan.originationDate)}`,
          stateOfLoan(loan) === 'PAID' ? 'La pagaste toda: estás a paz y salvo.' : 'Vas al día con tus cuotas.',
        ]
        sendMessage({
          to: person.email,
          channel: 'email',
          text: `Aquí está el certificado de tu compra en ${name ?? loan.store}.`,
          link: share(pdf(lines), headers),
        })
        stateOf(certificatesState, person).add(loanId)
        return { certificateId: randomUUID(), condonationId: null }
      },
    },
  },
} satisfies Domain
