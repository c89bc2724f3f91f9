import type { Person } from '../../core/domain.ts'
import { badInput } from '../../core/errors.ts'
import { stateOf } from '../../core/state.ts'
import { departments, municipalitiesOf } from '../cart/places.ts'
import { state as consents } from '../consents/state.ts'
import { activities, countries, occupations } from './lists.ts'
import type { Step } from './road.ts'

// biome-ignore lint/suspicious/noExplicitAny: whatever the app has sent
type Body = Record<string, any>

function demand(isRight: unknown, fault: string): asserts isRight {
  if (!isRight) throw badInput(fault)
}

function demandConsents(person: Person, ...wanted: string[]) {
  const given = stateOf(consents, person).legalConsents.filter(({ legalEntity }) => legalEntity === 'CF')
  for (const type of wanted)
    demand(
      given.some((consent) => consent.type === type),
      `${type} was never given`,
    )
}

function demandAddress({ googlePlaceApiId, department, municipality, formattedAddress }: Body) {
  demand(
    departments.some(({ id }) => id === department?.value),
    'There is no such department',
  )
  const isThere = municipalitiesOf(department.value).some(({ id }) => id === municipality?.value)
  demand(isThere, 'This department has no such municipality')
  demand(String(formattedAddress ?? '').trim().length >= 10, 'The address is too short')
  // The parcel goes to the place, whatever the card's owner reads.
  const isInPlace = !googlePlaceApiId || googlePlaceApiId.startsWith(`${municipality.value}-`)
  demand(isInPlace, 'The place lies in another municipality')
}

/** Refuses what doesn't belong to its step, or can't be true. */
const checks: Partial<Record<Step, (answers: Body, person: Person) => void>> = {
  PERSONAL_INFORMATION_SHARING: (_, person) =>
    demandConsents(person, 'CF_DATA_TRANSFER', 'CF_PRODUCT_DATA_PROCESSING_AGREEMENT'),

  PEP_STATUS_DECLARATION: ({ isPep, hasPepRelative }) =>
    demand(
      [isPep, hasPepRelative].every((said) => typeof said === 'boolean'),
      'Both questions need an answer',
    ),

  FOREIGN_ACCOUNT_DECLARATION({ isForeignTaxPayer, countries: declared }) {
    demand(typeof isForeignTaxPayer === 'boolean' && Array.isArray(declared), 'The question needs an answer')
    demand(declared.length > 0 === isForeignTaxPayer, 'The countries contradict the answer')
    const areKnown = declared.every(({ code, taxId }: Body) => countries.some((each) => each.code === code) && taxId)
    demand(areKnown, 'Each country needs its code and its tax id')
  },

  ECONOMIC_PROFILE_COLLECTION({ occupation, economicActivityCode, incomes, expenses }) {
    demand(
      occupations.some(({ value }) => value === occupation),
      'There is no such occupation',
    )
    demand(
      activities.some(({ ciiuCode }) => ciiuCode === economicActivityCode),
      'There is no such activity',
    )
    demand(incomes >= 100_000 && incomes <= 1_000_000_000, 'Nobody earns that')
    demand(expenses >= 0 && expenses <= incomes, 'Nobody spends that')
  },

  LOCAL_ADDRESS_COLLECTION: demandAddress,
  PHYSICAL_CARD_DELIVERY_SETUP: demandAddress,

  TERMS_AND_CONDITIONS_ACCEPTANCE({ financialCompany, depositAccount }, person) {
    demandConsents(person, 'CF_TERMS_AND_CONDITIONS')
    demand(financialCompany === true && depositAccount === true, 'Both have to be accepted')
  },

  PHYSICAL_CARD_INFO: ({ cardRequestAcceptance }) =>
    demand(cardRequestAcceptance === true, 'The card wasn’t asked for'),
}

const withoutAnswers: Step[] = ['PERSONAL_INFORMATION_SHARING', 'PERSONAL_INFORMATION_CONFIRMATION']

/** PHYSICAL_CARD_INFO → physicalCardInfo */
const fieldOf = (step: Step) => step.toLowerCase().replace(/_(\w)/g, (_, letter) => letter.toUpperCase())

export function demandAnswers(step: Step, body: Body, person: Person) {
  const fields = withoutAnswers.includes(step) ? [] : [fieldOf(step)]
  const isItsOwn = JSON.stringify(Object.keys(body ?? {})) === JSON.stringify(fields)
  demand(isItsOwn, `${step} takes ${fields.join() || 'nothing'}`)
  checks[step]?.(body[fieldOf(step)] ?? {}, person)
}
