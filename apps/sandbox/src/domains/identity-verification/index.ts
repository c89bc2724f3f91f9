import { randomUUID } from 'node:crypto'
import type { Domain } from '../../core/domain.ts'
import { notFound, refusal } from '../../core/errors.ts'
import type { Person } from '../../core/person.ts'
import { acceptVerification } from '../devices/state.ts'

type Status = 'PENDING' | 'APPROVED' | 'REJECTED' | 'ABANDONED'

interface Verification {
  id: string
  referenceId: string
  origin: string
  legalEntity: string
  status: Status
  updatedAt: string
}

const outcomes = { passes: 'APPROVED', fails: 'REJECTED', pending: 'PENDING' } as const

const state = (_: Person) => ({ verifications: [] as Verification[] })

export default {
  state,

  resolvers: {
    Query: {
      getIdentityVerificationByReferenceId: (
        _,
        { getIdentityVerificationByReferenceIdInput: { referenceId } },
        { person, legalEntity, stateOf },
      ) => stateOf(state, person).verifications.find((each) => isAbout(each, referenceId, legalEntity)),

      // Photos are judged by nobody here: the person's own setting decides, once somebody asks.
      getIdentityVerificationResult: (
        _,
        { getIdentityVerificationResultInput: { referenceId } },
        { person, legalEntity, stateOf },
      ) => {
        const found = stateOf(state, person).verifications.find((each) => isAbout(each, referenceId, legalEntity))
        if (!found) throw notFound('Identity verification not found')
        const status = outcomes[person.identityVerification]
        if (found.status === 'PENDING' && status !== 'PENDING') {
          Object.assign(found, { status, updatedAt: new Date().toISOString() })
          if (status === 'APPROVED' && found.origin === 'ENROLL_SECURE_DEVICE') acceptVerification(person, found.id)
        }
        return found
      },
    },

    Mutation: {
      startIdentityVerification: (
        _,
        { startIdentityVerificationInput: { referenceId, origin, user } },
        { person, legalEntity, stateOf },
      ) => {
        if (user.id !== person.id) throw refusal('FORBIDDEN', 'One can only verify oneself')
        const verification: Verification = {
          id: randomUUID(),
          referenceId,
          origin,
          legalEntity,
          status: 'PENDING',
          updatedAt: new Date().toISOString(),
        }
        stateOf(state, person).verifications.unshift(verification)
        return verification
      },
    },
  },
} satisfies Domain

const isAbout = (verification: Verification, referenceId: string, legalEntity: string) =>
  verification.referenceId === referenceId && verification.legalEntity === legalEntity
