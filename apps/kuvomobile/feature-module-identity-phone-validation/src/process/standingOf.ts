/*
 * Turns one server message into what the person should see, with the reason for a refusal and the
 * masked phone number. The checks run in order: success first, then the limit and the restriction,
 * then other rejections.
 */
import { parseStepData, type ServerMessage } from '@kuvo/shared-feature-orchestrator-flow'
import {
  CellphoneValidationProcessStatus,
  PHONE_VALIDATION_OTP_REJECTED,
  PhoneValidationRejectReason,
  PhoneValidationStageKey,
} from './vocabulary'

/** What the person sees of it. */
export type Place = 'input' | 'limit' | 'support' | 'done'

export interface Standing {
  place: Place
  /** Why the last code was refused. */
  reason: string | null
  referenceId?: string
  obfuscatedPhoneNumber?: string
}

const { MAX_ATTEMPTS_REACHED, RESTRICTED_ENTITY } = PhoneValidationRejectReason

export function standingOf({ eventName, payload: data }: Pick<ServerMessage, 'eventName' | 'payload'>): Standing {
  const { stepName, status, statusReason, payload } = parseStepData(data)
  // The word counts whether it comes as the step or as the reason.
  const says = (word: string) => stepName === word || statusReason === word
  function place(): Place {
    if (stepName === PhoneValidationStageKey.SUCCESS || status === CellphoneValidationProcessStatus.SUCCESS)
      return 'done'
    if (says(MAX_ATTEMPTS_REACHED)) return 'limit'
    if (says(RESTRICTED_ENTITY)) return 'support'
    // REJECTED ends the check unless the event refuses a single code: WRONG_OTP with that event
    // stays at 'input', while a changed step with the same status and reason leads to 'support'.
    const isOver = status === CellphoneValidationProcessStatus.REJECTED && eventName !== PHONE_VALIDATION_OTP_REJECTED
    return isOver ? 'support' : 'input'
  }
  const { referenceId, obfuscatedPhoneNumber } = payload as Partial<Standing>
  return { place: place(), reason: statusReason, referenceId, obfuscatedPhoneNumber }
}
