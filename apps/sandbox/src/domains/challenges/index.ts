import type { Context, Domain, Person } from '../../core/domain.ts'
import { notFound, refusal } from '../../core/errors.ts'
import type { Persona } from '../../core/person.ts'
import { benefitIdOf, challengeOf, challengesState, offersOf } from './challenge.ts'

const identity = (number: number, firstName: string, firstLastName: string, email: string) => ({
  nationalId: `10000000${number}`,
  phone: `30000000${number}`,
  email: `${email}@correo.test`,
  firstName,
  firstLastName,
})

const surveys = ['CUPO_BOOST', 'DISCOUNTS', 'LUCKY_TRANSACTION'].map((name) => `APP.BENEFITS_SURVEY.${name}_NPS`)

const waiting = [
  { strategy: 'SPINNING_WHEEL', status: 'GRANTING_USER_ACTION_REQUIRED' },
  { strategy: 'CHOICE', status: 'GRANTING_USER_ACTION_REQUIRED' },
] as const

const people: Record<string, Persona> = {
  olga: {
    ...identity(51, 'Olga', 'Villegas', 'olga'),
    about: 'Tiene una ruleta por girar, un premio por elegir y un reto en curso',
    challenges: [...waiting, { strategy: 'DIRECT', status: 'IN_PROGRESS', terms: [3, 6] }],
    zelvo: 'ELIGIBLE',
  },
  samuel: {
    ...identity(52, 'Samuel', 'Echeverri', 'samuel'),
    about: 'Sus premios no se pueden entregar',
    challenges: [...waiting],
    benefitGrant: 'refused',
  },
  irene: {
    ...identity(53, 'Irene', 'Duque', 'irene'),
    about: 'Su premio aparece en el reto un minuto después de ganarlo',
    challenges: [...waiting],
    benefitGrant: 'late',
  },
  eloisa: {
    ...identity(54, 'Eloísa', 'Mejía', 'eloisa'),
    about: 'Ganó y usó varios premios, y al cerrar uno le preguntan cómo le fue',
    challenges: [
      { strategy: 'DIRECT', status: 'ACCOMPLISHED', terms: [3, 6] },
      { strategy: 'DIRECT', status: 'ACCOMPLISHED', benefitStatus: 'REDEEMED', type: 'FIXED_DISCOUNT' },
      { strategy: 'LUCKY_TRANSACTION', status: 'ACCOMPLISHED', benefitStatus: 'GRANTED' },
    ],
    flags: { ENABLE_SPRIG: { treatment: 'on', config: surveys } },
  },
}

const challengesOf = (person: Person, context: Context) =>
  person.role === 'CLIENT_USER' ? person.challenges.map((each, index) => challengeOf(each, index, person, context)) : []

export default {
  people,
  state: challengesState,
  flags: {
    IS_STICKY_FINGERS_ENABLED: 'on',
    ZELVO_PHASE1_RELEASE: 'on',
    ENABLE_CUPO_POLICY_CARD_RELEASE: 'on',
    ENABLE_BENEFITS_SURVEYS_RELEASE: 'on',
  },

  resolvers: {
    Query: {
      getClientChallenges: (_, __, context) => ({
        statistics: { dynamicDiscountGrantedCount: 18_452 },
        challenges: challengesOf(context.person, context),
      }),
    },

    Mutation: {
      grantChallengeBenefit: (_, { input: { clientChallengeId, benefitId } }, context) => {
        const { person, stateOf, idempotencyKey: _key } = context
        const index = challengesOf(person, context).findIndex(({ id }) => id === clientChallengeId)
        const setting = person.challenges[index]
        if (!setting) throw notFound('There is no such challenge')

        const { grants } = stateOf(challengesState, person)
        const grant = grants.get(clientChallengeId)
        if (grant) {
          if (grant.benefitId !== benefitId) throw refusal('ALREADY_GRANTED', 'Another benefit was granted')
          return { success: true }
        }
        const isWaiting = challengeOf(setting, index, person, context).status === 'GRANTING_USER_ACTION_REQUIRED'
        const isOffered = offersOf(setting).some((type) => benefitIdOf(type) === benefitId)
        if (!isWaiting || !isOffered) throw refusal('NOT_GRANTABLE', 'The challenge doesn’t give this benefit now')
        if (person.benefitGrant === 'refused') return { success: false }
        grants.set(clientChallengeId, { benefitId, at: Date.now() })
        return { success: true }
      },
    },
  },
} satisfies Domain
