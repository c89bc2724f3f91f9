import { ChallengeStatus } from '../vocabulary/benefitEnums'

const over: string[] = [ChallengeStatus.EXPIRED, ChallengeStatus.BLOCKED]

/** Whoever can no longer take part isn't invited; a single step needs no bar. */
export const getEligibleCardLayoutConfigFormatted = (status = '', progressType = '') => ({
  includeInvitationComponent: !over.includes(status),
  includeProgressComponent: progressType !== 'PAY_IN_APP',
})

/** A benefit that waits for its owner's choice gets a button. */
export const getAccomplishedCardLayoutConfigFormatted = (status = '') => ({
  includeDescriptionButton: status === ChallengeStatus.GRANTING_USER_ACTION_REQUIRED,
})
