import type { Domain } from '../../core/domain.ts'
import { badInput, notFound, refusal } from '../../core/errors.ts'
import { findPerson } from '../../core/people.ts'
import { accountOf } from '../deposits/ledger.ts'
import { yearlyRate } from '../deposits/yields.ts'
import { cardsState, issueCard } from '../deposits-cards/cards.ts'
import { demandAnswers } from './answers.ts'
import { activities, countries, occupations } from './lists.ts'
import { people } from './people.ts'
import {
  answer,
  findOpening,
  goBack,
  moveTo,
  noteReading,
  openingState,
  runningOpening,
  type Status,
  type Step,
  screenOf,
  steps,
} from './road.ts'
import { treatment } from './treatment.ts'

export default {
  state: openingState,
  people,

  routes: (app) => {
    // Sends somebody's opening to any step and status: { "step": "ACCOUNT_CREATION", "status": "DENIED" }
    app.post('/people/:who/opening', async (context) => {
      const person = findPerson(context.req.param('who'))
      if (!person) throw notFound('There is no such person')
      const opening = runningOpening(person)
      const { step = opening.step, status } = await context.req.json<{ step?: Step; status?: Status }>()
      if (!steps.includes(step)) throw badInput(`There are ${steps.join(', ')}`)
      return context.json(moveTo(opening, person, step, status))
    })
  },

  resolvers: {
    Query: {
      getDepositAccountProcess: (_, { getDepositAccountProcessInput: { id, stepName } }, { person }) => {
        const opening = findOpening(person, id)
        if (stepName) goBack(opening, person, stepName)
        noteReading(opening, person)
        return {
          id,
          status: opening.status,
          currentStep: { name: opening.step },
          currentScreen: screenOf(opening),
          client: { type: person.role === 'LEAD' ? 'NEW' : 'EXISTING' },
        }
      },

      getClientIsActive: (_, __, context) => ({
        clientId: context.person.id,
        hasActiveSavingsAccounts: Boolean(accountOf(context)),
        isBlocked: context.person.isBlockedForSavings,
      }),

      getMarketingPreferences: (_, __, { person }) => ({ optStatus: person.savingsMarketing }),

      getDepositsAccountFeatures: (_, __, { headers }) => ({
        accountRules: [
          { label: 'Cuota de manejo', value: '$ 0' },
          { label: 'Rentabilidad', value: yearlyRate },
          { label: 'Saldo mínimo', value: '$ 0' },
          { label: 'Envíos a otros bancos', value: 'Gratis' },
          { label: 'Retiros en cajeros de otros bancos', value: '$ 5.900' },
          { label: 'Reposición de la tarjeta', value: '$ 18.500' },
        ],
        effectiveAnnualRate: yearlyRate,
        features: [{ title: 'Sin cuota de manejo', description: 'Ni al abrirla ni después', icon: 'coins' }],
        urls: {
          termsAndConditionsUrl: `http://${headers.get('host')}/web/reglamento-cuenta`,
          unifiedTotalValueUrl: `http://${headers.get('host')}/web/valor-total-unificado`,
        },
      }),

      getPersonalDataTreatmentContent: () => treatment,

      listCountries: (_, { listCountriesInput }) => ({
        countries: countries.filter(({ code }) => !listCountriesInput?.excludeCodes?.includes(code)),
      }),

      listOccupations: () => ({ occupations }),

      listEconomicActivities: () => ({ economicActivities: activities }),
    },

    Mutation: {
      createDepositAccount: (_, __, { person }) => runningOpening(person),

      updateDepositAccountProcess: (_, { updateDepositAccountProcessInput: { id, stepName, body } }, context) => {
        const { person, stateOf } = context
        const opening = findOpening(person, id)
        demandAnswers(stepName, body, person)
        answer(opening, person, stepName, body)
        // The account comes with a card, which sets out for the address that was just given.
        const isDelivery = stepName === 'PHYSICAL_CARD_DELIVERY_SETUP'
        if (isDelivery && !stateOf(cardsState, person).cards.some(({ type }) => type === 'PHYSICAL')) {
          issueCard(context, 'PHYSICAL')
        }
        return { id }
      },

      rejectOnboarding: (_, { rejectOnboardingInput: { processId } }, context) => {
        const { person } = context
        const opening = findOpening(person, processId)
        if (accountOf(context)) throw refusal('CONFLICT', 'The account is open: nobody gives its opening up')
        moveTo(opening, person, opening.step, 'ABANDONED')
        return { success: true }
      },
    },
  },
} satisfies Domain
