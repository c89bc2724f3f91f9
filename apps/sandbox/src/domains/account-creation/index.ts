/*
 * Answers the GraphQL operations of a sign-up, from the phone number to the first product token. A
 * typical mutation finds the journey by its id, demands the screen it belongs to, does its work
 * and moves the journey on. Most mutations reply only that the request was received; how it went
 * shows in the screen, which the app has to query. The secret handed out at the start can be
 * exchanged once the journey is completed.
 */
import { carry } from '../../core/caller.ts'
import type { Domain } from '../../core/domain.ts'
import { decrypt, isStrongPassword } from '../../core/encryption.ts'
import { badInput, refusal } from '../../core/errors.ts'
import { changePerson, createPerson, findPerson } from '../../core/people.ts'
import { signProductToken } from '../../core/tokens.ts'
import { type Consent, keepConsents } from '../consents/state.ts'
import {
  checkCode,
  demandScreen,
  findJourney,
  goTo,
  hashedSecretOf,
  type Journey,
  journeyOf,
  Screen,
  sendEmailCode,
  sendPhoneCode,
  startJourney,
} from './journeys.ts'

const received = { received: true }

interface NewUser {
  journeyId: string
  firstName: string
  middleNames?: string
  firstLastName: string
  secondLastName?: string
  nationalIdType: string
  nationalIdNumber: string
  legalConsents: Omit<Consent, 'acceptedAt'>[]
  password?: { password: string; iv: string; authTag: string }
}

export default {
  routes: (app) => {
    // Sends a running sign-up to any of its screens, also to those that no ordinary answer leads to.
    app.post('/sign-ups/:phone/screen', async (context) => {
      const journey = journeyOf(context.req.param('phone'))
      if (!journey) return context.json({ message: 'Nobody signs up with this phone' }, 404)
      goTo(journey, (await context.req.json<{ screen: string }>()).screen)
      return context.body(null, 204)
    })
  },

  resolvers: {
    Query: {
      getAccountCreationJourneyScreen: (_, { getAccountCreationJourneyScreenInput: { journeyId } }) => {
        const journey = findJourney(journeyId)
        // Creation looks as if it took time: the first query after `createUser` finds `checks` at
        // 0 and still reports CREATING_USER, the second finds 1 and settles the journey. Since
        // only this query sets COMPLETED, the secret can't be exchanged before it.
        if (journey.status === 'CREATING_USER' && journey.checks++ > 0) {
          if (journey.person) goTo(journey, Screen.home, 'COMPLETED')
          else goTo(journey, Screen.creationError, 'FAILED')
        }
        // On every other screen the lookup gives undefined, so there is no recipient.
        const recipients: Record<string, string> = { [Screen.phoneCode]: 'PHONE', [Screen.emailCode]: 'EMAIL' }
        return { ...journey, recipient: recipients[journey.screen], hashedSecret: hashedSecretOf(journey) }
      },
    },

    Mutation: {
      startAccountCreationJourney: (_, { startAccountCreationJourneyInput: input }) => {
        // After +57 come ten digits, the first a 3 or a 9: +573111111111 passes, +576111111111
        // doesn't.
        if (!/^\+57[39]\d{9}$/.test(input.phoneNumber)) throw badInput('The phone number is not a Colombian mobile one')
        const { id, secret } = startJourney(input.phoneNumber, input.includesPasswordInJourney)
        return { journeyId: id, secret }
      },

      sendPhoneOTPForAccountCreationJourney: (_, { sendPhoneOTPForAccountCreationInput: { journeyId } }) => {
        const journey = findJourney(journeyId)
        demandScreen(journey, Screen.phoneCode)
        sendPhoneCode(journey)
        // The journey is at this screen already; the call renews `updatedAt`, by which the app
        // notices the new code.
        goTo(journey, Screen.phoneCode)
        return received
      },

      validatePhoneOtpForAccountCreation: (_, { validatePhoneOTPForAccountCreationInput: { journeyId, otp } }) => {
        const journey = findJourney(journeyId)
        demandScreen(journey, Screen.phoneCode)
        // A wrong code raises no error here. `checkCode` moves the journey on, keeps it where it
        // is or ends the attempts, and the reply is the same each time.
        checkCode(journey, 'phone', otp, Screen.email)
        return received
      },

      sendEmailOTPForAccountCreationJourney: (_, { sendEmailOTPForAccountCreationInput: { journeyId, email } }) => {
        const journey = findJourney(journeyId)
        // The code screen is allowed too, so that somebody can ask for another code or correct the
        // address after the first one was sent.
        demandScreen(journey, Screen.email, Screen.emailCode)
        if (!/^\S+@\S+\.\S+$/.test(email)) throw badInput('The e-mail address is not valid')
        // Has to be stored before `sendEmailCode`, which takes the address from the journey.
        journey.email = email
        sendEmailCode(journey)
        goTo(journey, Screen.emailCode)
        return received
      },

      validateEmailOtpForAccountCreation: (_, { validateEmailOTPForAccountCreationInput: { journeyId, otp } }) => {
        const journey = findJourney(journeyId)
        demandScreen(journey, Screen.emailCode)
        checkCode(journey, 'email', otp, Screen.uniqueProfile)
        return received
      },

      createUser: (_, { createUserInput: user }: { createUserInput: NewUser }) => {
        const journey = findJourney(user.journeyId)
        demandScreen(journey, Screen.uniqueProfile)
        // The screen stays the same while the user is being created, so `demandScreen` alone would
        // let a repeated request through.
        if (journey.status === 'CREATING_USER') throw refusal('CONFLICT', 'The user is being created already')
        const password = user.password && decrypt({ ...user.password, ciphered: user.password.password })
        // Refuses both mismatches: a missing password when the journey was started with one, and a
        // password when it was started without.
        if (journey.includesPassword !== Boolean(password)) {
          throw badInput(`The journey ${journey.includesPassword ? 'needs a' : 'has no'} password`)
        }
        if (password && !isStrongPassword(password)) throw badInput('The password is too weak')
        // Everything that can be refused has been checked by now, so a refused request leaves the
        // journey untouched and can be repeated with better input.
        goTo(journey, Screen.uniqueProfile, 'CREATING_USER')
        // Stays undefined when the id, phone or e-mail is taken. The mutation still answers as
        // usual, and the second screen query turns the missing person into the creation error.
        journey.person = create(user, journey, password ?? null)
        return received
      },

      getKuvoTokenFromSecret: async (_, { kuvoTokenFromSecretInput: { secret, journeyId } }, { headers }) => {
        const journey = findJourney(journeyId)
        const { person, status, isSecretUsed } = journey
        // All four cases get the same refusal, so the caller doesn't learn whether the secret was
        // wrong, early or used.
        if (secret !== journey.secret || status !== 'COMPLETED' || isSecretUsed || !person) {
          throw refusal('FORBIDDEN', 'The secret is not valid')
        }
        // Set before the await below: a second request that arrives while the token is being
        // signed already finds the secret used.
        journey.isSecretUsed = true
        carry(headers.get('x-kuvo-device-id') ?? '', person.id)
        return { kuvoToken: await signProductToken(person) }
      },

      registerAppsflyerSession: (_, { registerAppsflyerSessionInput: { attributionProviderId } }, { person }) => ({
        success: Boolean(person && attributionProviderId),
      }),
    },
  },
} satisfies Domain

/** Nobody, when the id, the phone or the e-mail belongs to somebody already. */
function create(user: NewUser, { phone, email }: Journey, password: string | null) {
  const { firstName, middleNames = '', firstLastName, secondLastName = '', nationalIdNumber: nationalId } = user
  // Checked before `createPerson`, so a refused sign-up leaves no half-made person behind.
  if ([nationalId, phone, email].some(findPerson)) return undefined
  const names = { firstName, middleNames, firstLastName, secondLastName }
  const about = 'Se registró en la app'
  // `valentina` is the persona with the role LEAD. Her e-mail is unverified, which the change
  // below overrides, because a sign-up ordinarily gets here only after the e-mail code.
  const person = createPerson('valentina')
  changePerson(person, {
    ...names,
    about,
    nationalId,
    phone,
    email,
    password,
    isEmailVerified: true,
    hasAddresses: false,
  })
  keepConsents(person, user.legalConsents)
  return person
}
