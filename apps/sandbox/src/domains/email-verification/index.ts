import { randomUUID } from 'node:crypto'
import type { Context, Domain } from '../../core/domain.ts'
import { badInput, notFound } from '../../core/errors.ts'
import { Codes } from '../../core/inbox.ts'
import type { Person } from '../../core/person.ts'

const statuses = {
  right: 'VALIDATED',
  wrong: 'WRONG_CODE',
  expired: 'EXPIRED',
  'too-many-attempts': 'MAX_ATTEMPTS_REACHED',
} as const

const codes = new Codes()
const state = (_: Person) => ({ verifications: new Map<string, Context['legalEntity']>() })

export default {
  state,

  resolvers: {
    Mutation: {
      startEmailVerification: (_, { startEmailVerificationInput }, { person, legalEntity, stateOf }) => {
        const { origin, referenceId } = startEmailVerificationInput
        if (!origin || !referenceId) throw badInput('A verification needs an origin and a reference')
        const verificationId = randomUUID()
        stateOf(state, person).verifications.set(verificationId, legalEntity)
        codes.send(verificationId, { to: person.email, channel: 'email' })
        return { verificationId }
      },

      validateEmailVerificationOtp: (_, { validateEmailVerificationInput }, { person, legalEntity, stateOf }) => {
        const { emailVerificationId, otp } = validateEmailVerificationInput
        if (stateOf(state, person).verifications.get(emailVerificationId) !== legalEntity) {
          throw notFound('E-mail verification not found')
        }
        const status = statuses[codes.check(emailVerificationId, otp)]
        if (status === 'VALIDATED') person.isEmailVerified = true
        return { status }
      },
    },
  },
} satisfies Domain
