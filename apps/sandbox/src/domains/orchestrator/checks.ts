import { randomUUID } from 'node:crypto'
import { openVerification } from '../identity-verification/verifications.ts'
import { idOf } from '../lending/ids.ts'
import { beginPhoneValidation } from '../phone-validation/road.ts'
import { endCheck, type Process } from './processes.ts'

/** Steps that any process may have before money moves: somebody shows that it's them. */
export const checkSteps = {
  IDV_STARTED(process: Process) {
    const { owner } = process
    const applicationId = idOf(randomUUID())
    process.checkId = applicationId
    const check = openVerification(owner, 'SAS', { referenceId: applicationId, origin: 'ORIGINATION', type: 'SOFT' })
    check.onDecision = (hasPassed) => endCheck(applicationId, hasPassed)
    return { applicationId }
  },

  VALIDATE_CELLPHONE(process: Process) {
    process.checkId = randomUUID()
    const { obfuscatedPhoneNumber } = beginPhoneValidation(process.owner, process.checkId)
    return { applicationId: process.checkId, obfuscatedPhoneNumber }
  },
}

/** Which of them this person meets, if any. */
export const checkOf = ({ owner }: Process) =>
  ({ none: undefined, identity: 'IDV_STARTED', phone: 'VALIDATE_CELLPHONE' })[owner.purchaseCheck]
