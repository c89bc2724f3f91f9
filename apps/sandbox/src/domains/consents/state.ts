import type { Person } from '../../core/person.ts'
import { stateOf } from '../../core/state.ts'

export interface Consent {
  type: string
  legalEntity: 'CF' | 'SAS'
  acceptedAt: string
}

export const state = (_: Person) => ({ legalConsents: [] as Consent[] })

export function keepConsents(person: Person, given: Omit<Consent, 'acceptedAt'>[]) {
  const own = stateOf(state, person)
  const acceptedAt = new Date().toISOString()
  own.legalConsents.push(...given.map(({ type, legalEntity }) => ({ type, legalEntity, acceptedAt })))
}
