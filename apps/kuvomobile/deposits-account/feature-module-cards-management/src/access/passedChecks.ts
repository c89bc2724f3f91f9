import { IdentityVerificationHooks, SecurityVerificationMethod } from '@kuvo/feature-identity-verification'
import { type AccountProcessType, LegalEntity } from '@kuvo/shared-bff-util-documents'
import { IdentityVerificationOriginCF } from '@kuvo/shared-state'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import {
  FeatureModuleDepositsAccountRoutes,
  FeatureModuleDepositsCardsManagementRoutes as Routes,
} from '@kuvo/util-navigation'

const { CARDS_MANAGEMENT } = FeatureModuleDepositsAccountRoutes
const { SOFT, HARD, EMAIL_VERIFICATION } = SecurityVerificationMethod
const COUNTS_MS = timeToMilliseconds(5, TIME_UNIT.minute)

/** Each kind of check with the id that it was last asked for with, and when it stops to count, once it has passed. */
const checks = new Map<string, { id: string; endsAt?: number }>()
let access: AccountProcessType | undefined

export const isKnownCheck = (type: string): type is SecurityVerificationMethod =>
  [SOFT, HARD, EMAIL_VERIFICATION].includes(type as never)

/**
 * The checks that somebody passes before a card's secrets. They count for a while, for all cards and screens. Whether one
 * has passed is what the app's store says, which forgets it with each session.
 */
export function usePassedChecks() {
  const { executeVerification, isVerified } = IdentityVerificationHooks.useSecurityVerification(HARD)
  return {
    hasPassed(type: SecurityVerificationMethod) {
      const check = checks.get(type)
      if (!check || !isVerified({ id: check.id, type })) return false
      check.endsAt ??= Date.now() + COUNTS_MS
      return Date.now() < check.endsAt
    },
    begin(type: SecurityVerificationMethod) {
      const id = crypto.randomUUID()
      checks.set(type, { id })
      executeVerification({
        id,
        type,
        origin: IdentityVerificationOriginCF.DEPOSITS_CARDS_MANAGEMENT,
        legalEntity: LegalEntity.Cf,
        onSuccessStackName: CARDS_MANAGEMENT,
        onSuccessScreenName: Routes.CARD_ACCESS_2FA,
        abortedProcessStackName: CARDS_MANAGEMENT,
        // An identity verification takes this name for the stack's.
        abortedProcessScreenName: type === EMAIL_VERIFICATION ? Routes.CARD_ACCESS_2FA : CARDS_MANAGEMENT,
      })
    },
  }
}

/** The server wants another check before it tells a secret. */
export const forgetChecks = () => checks.clear()

/**
 * For a new gate: what an earlier check has opened and nobody took is not for whoever gives this one up, and a check whose
 * gate was left before its end doesn't count.
 */
export function forgetUntaken() {
  access = undefined
  for (const [type, { endsAt }] of checks) if (!endsAt) checks.delete(type)
}

/** A passed check opens one thing, once: no link can say so. */
export function grantAccess(type: AccountProcessType) {
  access = type
}

export function takeAccess(type: AccountProcessType) {
  const isGranted = access === type
  access = undefined
  return isGranted
}
