import { gql } from '@kuvo/shared-bff-util-documents'

export {
  GetClientInfoDocument as GET_INCENTIVES_QUERY,
  GetMarketplaceOfferDocument as GET_MARKETPLACE_OFFER_QUERY,
} from '@kuvo/shared-bff-util-documents'

export const GET_EARLIEST_EXPIRING_BENEFIT = gql(`
  query getEarliestExpiringBenefit($getClientBenefitsInput: GetClientBenefitsInput!) {
    getEarliestExpiringBenefit(getClientBenefitsInput: $getClientBenefitsInput) {
      hasErrors
      data {
        id
        clientChallengeId
        benefit {
          ...BenefitFields
          benefitConditions {
            allySlugs
            minOrderValue
            maxOrderValue
            formattedMinOrderValue
            formattedMaxOrderValue
          }
          percentageDiscount
          fixedDiscount
          formattedPercentageDiscount
          formattedFixedDiscount
        }
        status
        expiresAt
        formattedExpiresAt
      }
    }
  }
`)

export const GET_CLIENT_CHALLENGES_QUERY = gql(`
  query GetClientChallenges {
    getClientChallenges {
      challenges {
        ...ChallengeFields
      }
    }
  }
`)
