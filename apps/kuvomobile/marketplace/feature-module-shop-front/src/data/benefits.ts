import { request } from '@kuvo/data-access-graphql'
import type { WithClient } from '@kuvo/shared-feature-marketplace'
import { allData, reported, someData } from '@kuvo/shared-feature-marketplace'
import { GET_CLIENT_CHALLENGES_QUERY, GET_EARLIEST_EXPIRING_BENEFIT, GET_INCENTIVES_QUERY } from './documents/benefits'

export const getChallenges = ({ gqlClient }: WithClient) =>
  reported(
    async () => (await request(gqlClient, GET_CLIENT_CHALLENGES_QUERY, someData)).getClientChallenges?.challenges ?? [],
    { operation: 'getChallenges' },
  )

export const getEarliestExpiringBenefit = ({ gqlClient }: WithClient) =>
  reported(
    async () => {
      const failure = 'Error in fetching Benefit - getEarliestExpiringBenefit'
      const variables = { getClientBenefitsInput: { includeChallengeBenefits: false } }
      const answer = await request(gqlClient, GET_EARLIEST_EXPIRING_BENEFIT, { variables, ...allData(failure) })
      const benefit = answer.getEarliestExpiringBenefit
      if (!benefit || benefit.hasErrors) throw new Error(failure)
      return benefit.data
    },
    { operation: 'getEarliestExpiringBenefit' },
  )

/** In pesos: what is left of the credit line, and what the purchase costs. */
export type Purchase = { availableCupo?: number; totalAmount?: number }

export const getIncentives = ({ gqlClient, availableCupo, totalAmount }: WithClient<Purchase>) =>
  reported(
    async () => {
      const variables = { lendingIncentivesInput: { availableCupo, totalAmount } }
      const data = await request(gqlClient, GET_INCENTIVES_QUERY, { variables, ...someData })
      return { lendingIncentives: data.getClient?.lendingIncentives ?? [] }
    },
    { operation: 'getLendingIncentives' },
  )
