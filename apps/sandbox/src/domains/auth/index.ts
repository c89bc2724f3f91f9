import { carry } from '../../core/caller.ts'
import type { Context, Domain } from '../../core/domain.ts'
import { decrypt, encrypt, isStrongPassword } from '../../core/encryption.ts'
import { badInput, unauthenticated } from '../../core/errors.ts'
import { findPerson } from '../../core/people.ts'
import type { Person } from '../../core/person.ts'
import { isUuid, noteSession } from '../../core/sessions.ts'
import { signProductToken, verifyAccessToken } from '../../core/tokens.ts'
import { exchangeToken } from './exchangeToken.ts'
import { passwordReset, sendPasswordReset } from './passwordReset.ts'

type NationalId = { nationalIdType: string; nationalIdNumber: string }

const findByNationalId = ({ nationalIdType, nationalIdNumber }: NationalId) => {
  const person = findPerson(nationalIdNumber)
  return nationalIdType === 'CC' && person?.nationalId === nationalIdNumber ? person : undefined
}

export default {
  flags: {
    LOGIN_CAROUSEL_REVAMP: 'on',
    LOGIN_WITH_PASSWORD_RELEASE: 'on',
    CREATE_PASSWORD_ON_ACCOUNT_CREATION_RELEASE: 'on',
  },

  routes: (app) => {
    exchangeToken(app)
    passwordReset(app)
  },

  resolvers: {
    Query: {
      // An unknown id looks like a person without password and e-mail: nobody learns who is a customer.
      getUserLoginInformation: (
        _,
        { getUserLoginInformationInput: id }: { getUserLoginInformationInput: NationalId },
      ) => {
        const person = findByNationalId(id)
        return {
          isPasswordSet: encrypt(String(Boolean(person?.password))),
          isEmailVerified: encrypt(String(person?.isEmailVerified ?? false)),
        }
      },
      getPhoneByNationalId: (_, { getPhoneByNationalIdInput: id }: { getPhoneByNationalIdInput: NationalId }) => {
        const { ciphered, iv, authTag } = encrypt(findByNationalId(id)?.phone ?? '0000000000')
        return { phoneNumber: ciphered, iv, authTag }
      },
    },

    Mutation: {
      login: async (_, { loginInput }: { loginInput: { accessToken: string } }, { headers }) => {
        const verified = await verifyAccessToken(loginInput.accessToken)
        if (!('person' in verified)) throw unauthenticated('The access token is not valid')
        const { person } = verified
        carry(headers.get('x-kuvo-device-id') ?? '', person.id)
        return { user: person, kuvoToken: await signProductToken(person) }
      },

      createSession: (_, { createSessionInput: { sessionId } }, { person, headers }: Context) => {
        if (!isUuid(sessionId) || sessionId !== headers.get('x-kuvo-session-id')) {
          throw badInput('"x-kuvo-session-id" names another session than the one to create')
        }
        noteSession(person)
        carry(sessionId, person.id)
        return { success: true }
      },

      setUserPassword: (_, { setUserPasswordInput: { password, iv, authTag } }, { person }) => {
        const clear = decrypt({ ciphered: password, iv, authTag })
        if (!isStrongPassword(clear)) throw badInput('The password is too weak')
        person.password = clear
        return { success: true }
      },

      resetPassword: (_, { input }: { input: NationalId }) => {
        const person = findByNationalId(input)
        if (person) sendPasswordReset(person)
        return { initiated: Boolean(person) }
      },
    },

    User: {
      document: ({ nationalId }: Person) => ({ nationalIdType: 'CC', nationalIdNumber: nationalId }),
      phoneNumber: ({ phone }: Person) => `+57${phone}`,
    },
  },
} satisfies Domain
