import { BenefitsModuleHooks } from '@kuvo/feature-module-benefits'
import { useLoansInGoodStanding } from '@kuvo/feature-module-documents'
import { usePayments } from '@kuvo/feature-module-repayment'
import { useGetUserRole, useZuveriPreapproval } from '@kuvo/shared-feature-lending'
import { joinRegistries } from '@kuvo/utils'

const own = {
  get useLoansInGoodStanding() {
    return useLoansInGoodStanding
  },
  get usePayments() {
    return usePayments
  },
  get useZuveriPreapproval() {
    return useZuveriPreapproval
  },
  get useGetUserRole() {
    return useGetUserRole
  },
}

/** Lending's hooks for the homes, the journeys and its own screens. */
export const LendingModuleHooks = joinRegistries(own, BenefitsModuleHooks)
