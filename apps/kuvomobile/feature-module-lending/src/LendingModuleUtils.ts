/*
 * Offers lending's plain functions to other packages through one object: loading and storing the
 * data of a user, the styles for a payment status, and the tests that tell kinds of benefits
 * apart. Its getters return the functions uncalled and read the imports at the moment of use.
 */
import {
  isAccomplishedChallenge,
  isMappedChallenge,
  isStandaloneBenefit,
} from './benefits/vocabulary/benefitPredicates'
import { eligibilityConfigMapper } from './loading/eligibilityConfigMapper'
import { loadAuthenticatedUser } from './loading/loadAuthenticatedUser'
import { setClientData } from './loading/setClientData'
import { setProspectData } from './loading/setProspectData'
import { getStylesByPaymentStatus } from './loans/getStylesByPaymentStatus'

export const LendingModuleUtils = {
  get loadAuthenticatedUser() {
    return loadAuthenticatedUser
  },
  get setClientData() {
    return setClientData
  },
  get setProspectData() {
    return setProspectData
  },
  get eligibilityConfigMapper() {
    return eligibilityConfigMapper
  },
  get getStylesByPaymentStatus() {
    return getStylesByPaymentStatus
  },
  // The three predicates come from one module, which the package's own code imports directly, as
  // the instalment cards do with isMarketplaceIncentive.
  get isStandaloneBenefit() {
    return isStandaloneBenefit
  },
  get isMappedChallenge() {
    return isMappedChallenge
  },
  get isAccomplishedChallenge() {
    return isAccomplishedChallenge
  },
}
