/*
 * Gathers the queries behind benefits, challenges and incentives. Two are written out here; the
 * other two are ready-made documents passed on under local names, so adapters can import them all
 * from one place. The written ones both describe a benefit, but not with the same fields.
 */
import { gql } from '@kuvo/shared-bff-util-documents'

export {
  GetClientInfoDocument as GET_INCENTIVES_QUERY,
  GetMarketplaceOfferDocument as GET_MARKETPLACE_OFFER_QUERY,
} from '@kuvo/shared-bff-util-documents'

/**
 * The answer carries a hasErrors flag of its own beside data. An answer without GraphQL errors can
 * still be a failed one, so the flag has to be read before the data is used. The benefit's limits
 * and discounts come both raw and formatted, the raw ones for reckoning and the formatted ones for
 * display.
 */
export const GET_EARLIEST_EXPIRING_BENEFIT = gql(`
  query getEarliestExpiringBenefit($getClientBenefitsInput: GetClientBenefitsInput!) {
    getEarliestExpiringBenefit(getClientBenefitsInput: $getClientBenefitsInput) {
      hasErrors
      data {
        id
        clientChallengeId
        benefit {
          id
          description
          tag
          type
          initiative
          termsAndConditionsUrl
          benefitConditions {
            allySlugs
            financialProduct {
              name
              minAmount
              maxAmount
            }
            supportedChannels
            tiers
            minOrderValue
            maxOrderValue
            formattedMinOrderValue
            formattedMaxOrderValue
          }
          maxBenefitAmount
          interestRate
          creditLineUpgrade
          creditLineDowngrade
          minInstallments
          maxInstallments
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

/**
 * Takes no variables. A benefit here is reached through the challenge that grants it, and its
 * selection is narrower than in the query above: no formatted discounts, no allySlugs and no order
 * value limits among the conditions. Code that handles benefits from both queries can't count on
 * those. The V2 discounts add how the cost is shared and stand beside the plain ones, not in their
 * place. Goals give progress and target as pairs, for transactions and for gmv.
 */
export const GET_CLIENT_CHALLENGES_QUERY = gql(`
  query GetClientChallenges {
    getClientChallenges {
      challenges {
        id
        clientId
        status
        challengeMode
        availableSince
        nextChallenge
        startedAt
        expiresAt
        challenge {
          id
          label
          tag
          initiative
          tiers
        }
        benefitGrantingStrategy {
          type
        }
        challengeAccomplishBenefits {
          id
          clientChallengeId
          status
          expiresAt
          benefit {
            id
            description
            tag
            type
            initiative
            termsAndConditionsUrl
            maxBenefitAmount
            interestRate
            creditLineUpgrade
            creditLineDowngrade
            minInstallments
            maxInstallments
            percentageDiscount
            percentageDiscountV2 {
              value
              costSharing {
                kuvoCostSharing
                allyCostSharing
              }
            }
            fixedDiscount
            fixedDiscountV2 {
              value
              costSharing {
                kuvoCostSharing
                allyCostSharing
              }
            }
            benefitConditions {
              supportedChannels
              tiers
              financialProduct {
                name
                minAmount
                maxAmount
              }
            }
          }
        }
        goalsProgress {
          id
          type
          status
          transactionsProgress
          transactionsTarget
          gmvProgress
          gmvTarget
          conditions {
            allies {
              name
              url
              logo
              slug
            }
          }
        }
      }
    }
  }
`)
