import { Codes } from '../../core/inbox.ts'
import type { Person } from '../../core/person.ts'
import { beginProcess, type Process, type Road } from '../orchestrator/processes.ts'

const codes = new Codes()

const maskOf = ({ phone }: Person) => `******${phone.slice(-4)}`
const fields = ({ id, owner }: Process) => ({ referenceId: id, obfuscatedPhoneNumber: maskOf(owner) })

/** Somebody types the code that went to their phone. Its messages say what became of each one. */
export const road: Road<object> = {
  name: 'CELLPHONE_VALIDATION',
  steps: {
    PHONE_VALIDATION_INPUT: fields,
    OTP_VERIFICATION: fields,
    MAX_ATTEMPTS_REACHED: fields,
    RESTRICTED_ENTITY: fields,
    PHONE_VALIDATION_SUCCESS: fields,
  },
}

export function beginPhoneValidation(owner: Person, id: string) {
  const step = owner.isPhoneRestricted ? 'RESTRICTED_ENTITY' : 'PHONE_VALIDATION_INPUT'
  const process = beginProcess(road, { id, owner, facts: {}, step })
  if (!owner.isPhoneRestricted) sendCode(process)
  return fields(process)
}

export const sendCode = ({ id, owner }: Process) => codes.send(id, { to: owner.phone, channel: 'sms' })

export const checkCode = ({ id }: Process, typed: string) => codes.check(id, typed)
