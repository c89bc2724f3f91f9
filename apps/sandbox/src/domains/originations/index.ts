import { randomUUID } from 'node:crypto'
import type { Domain, Person } from '../../core/domain.ts'
import { badInput } from '../../core/errors.ts'
import { findPerson } from '../../core/people.ts'
import { people } from './people.ts'
import {
  applicationState,
  catchUp,
  demandStage,
  findApplication,
  lookInto,
  moveTo,
  readDay,
  runningApplication,
  sendTo,
  yearsAfter,
} from './road.ts'

interface Stage {
  applicationId: string
  originationsToken: string
}

const accepted = { success: true }
const refused = { success: false }

const find = (person: Person, { applicationId, originationsToken }: Stage) =>
  findApplication(person, applicationId, originationsToken)

const MONTHLY_RATE = 0.0185
const ADULT = 18

/** Cards are made for adults, and none in the future. */
const isPlausible = (expedition: Date, birthday?: string) =>
  expedition.getTime() < Date.now() && (!birthday || expedition >= yearsAfter(readDay(birthday), ADULT))

const plain = (name: string) => name.normalize('NFD').replace(/\p{M}/gu, '').trim().toLowerCase()

export default {
  state: applicationState,
  people,
  flags: { ORIGINATIONS_AFTER_ACCOUNT_CREATION_RELEASE: 'on' },

  routes: (app) => {
    // Sends a running application to any of its screens, also to those that no ordinary answer leads to.
    app.post('/people/:who/application', async (context) => {
      const person = findPerson(context.req.param('who'))
      if (!person) return context.json({ message: 'Nobody is called so' }, 404)
      const { screen } = await context.req.json<{ screen: string }>()
      return context.json(sendTo(runningApplication(person), screen, person))
    })

    // Plays the outside service that knows whether a device was used for fraud before.
    app.get('/device-reputation', (context) => context.json({ blackbox: `0400${randomUUID()}` }))
  },

  resolvers: {
    Query: {
      getApplicationScreen: (_, { input: { applicationId, token } }, { person }) => {
        const { id, screen, stage, step, lastEvent, changedAt, amount, loanType } = catchUp(
          findApplication(person, applicationId, token),
          person,
        )
        return {
          id,
          status: 'IN_PROGRESS',
          journey: {
            currentScreen: screen,
            stageName: stage,
            currentStep: step,
            lastEvent,
            lastEventTimestamp: changedAt,
          },
          loan: amount ? { amount, type: loanType } : null,
        }
      },

      getOriginationsInstallments: (_, { input: { amount } }, { person }) => {
        if (!person || !(amount > 0)) throw badInput('The amount is not above 0')
        return {
          installments: [6, 12, 18, 24].map((months) => ({
            label: `${months} cuotas`,
            value: Math.ceil((amount * MONTHLY_RATE) / (1 - (1 + MONTHLY_RATE) ** -months)),
          })),
        }
      },
    },

    Mutation: {
      createApplication: (_, __, { person }) => {
        const { id: applicationId, token: kuvoToken } = runningApplication(person)
        return { applicationId, kuvoToken }
      },

      acceptPrivacyPolicy: (_, { input }, { person }) => {
        const application = find(person, input)
        demandStage(application, 'PRIVACY_POLICY_CO')
        person.marketing = input.isMarketingOptIn ? 'OPT_IN' : 'OPT_OUT'
        // Of whoever had an offer before, the rest is known.
        moveTo(application, person.role === 'PREAPPROVED_USER' ? 'BASIC_IDENTITY_CO' : 'PERSONAL_INFORMATION_CO')
        return accepted
      },

      updatePersonalInformation: (_, { input }, { person }) => {
        const application = find(person, input)
        demandStage(application, 'PERSONAL_INFORMATION_CO', 'PERSONAL_INFORMATION_VALIDATION')
        if (!['M', 'F'].includes(input.gender)) throw badInput('The gender is neither "M" nor "F"')
        if (yearsAfter(readDay(input.birthday), ADULT).getTime() > Date.now()) return refused
        application.birthday = input.birthday
        const isReviewed = application.stage === 'PERSONAL_INFORMATION_VALIDATION'
        moveTo(application, isReviewed ? 'DEVICE_INFORMATION' : 'ID_EXPEDITION_DATE_CO')
        return accepted
      },

      confirmNationalIdentificationExpedition: (_, { input }, { person }) => {
        const application = find(person, input)
        demandStage(application, 'ID_EXPEDITION_DATE_CO')
        if (!isPlausible(readDay(input.nationalIdentificationExpeditionDate), application.birthday)) return refused
        moveTo(application, 'PERSONAL_INFORMATION_VALIDATION')
        return accepted
      },

      validateBasicIdentity: (_, { input }, { person }) => {
        const application = find(person, input)
        demandStage(application, 'BASIC_IDENTITY_CO')
        const isTheirName = plain(input.firstLastName) === plain(person.firstLastName)
        if (!isTheirName || !isPlausible(readDay(input.nationalIdentificationExpeditionDate))) return refused
        moveTo(application, 'DEVICE_INFORMATION')
        return accepted
      },

      updateDeviceInformation: (_, { input }, { person }) => {
        const application = find(person, input)
        demandStage(application, 'DEVICE_INFORMATION')
        if (!input.blackboxId) throw badInput('The device is unknown')
        lookInto(application, 'FRAUD_CHECK_CO', person)
        return accepted
      },

      updatePreapprovalSurvey: (_, { input }, { person }) => {
        const application = find(person, input)
        demandStage(application, 'PRE_APPROVAL_SURVEY_CO')
        if (!(input.requestedAmount >= 50_000 && input.requestedAmount <= 10_000_000)) return refused
        application.amount = input.requestedAmount
        lookInto(application, 'UNDERWRITING_PREAPPROVAL_PAGO_CO', person)
        return accepted
      },

      declinePreapproval: (_, { input }, { person }) => {
        const application = find(person, input)
        if (!application.stage.startsWith('PRE_APPROVAL_SUMMARY')) return refused
        moveTo(application, 'EXPIRED')
        application.isTold = true
        Object.assign(person, { role: 'LEAD' })
        return accepted
      },
    },
  },
} satisfies Domain
