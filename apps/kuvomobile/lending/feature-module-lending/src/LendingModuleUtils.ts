import { isAccomplishedChallenge, isMappedChallenge, isStandaloneBenefit } from '@kuvo/feature-module-benefits'
import {
  eligibilityConfigMapper,
  loadAuthenticatedUser,
  setClientData,
  setProspectData,
} from '@kuvo/shared-feature-lending'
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
