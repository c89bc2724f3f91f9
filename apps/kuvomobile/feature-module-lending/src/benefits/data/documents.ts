/*
 * Holds the query for a client's challenges and names the pieces of its result. The types are cut
 * out of the query's result type by path, not written by hand, so they follow the selection once
 * that type does. Cards, details and progress texts share them.
 */
import { type GetLendingClientChallengesQuery, type GetZelvoQuery, gql } from '@kuvo/shared-bff-util-documents'

/**
 * Two levels carry an id each time. The outer id and status belong to the client's own challenge,
 * and those inside `challenge` describe what it is about. Likewise an entry of
 * challengeAccomplishBenefits has its id and status, and the benefit within it another id.
 * useGrantChallengeBenefit looks for the outer challenge id, skips entries that are BLOCKED and
 * returns benefit.id, so mixing up the levels would grant or report the wrong thing.
 */
export const GET_LENDING_CLIENT_CHALLENGES = gql(`
  query GetLendingClientChallenges {
    getClientChallenges {
      statistics {
        dynamicDiscountGrantedCount
      }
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
          redeemedDiscountValue
          benefit {
            id
            description
            tag
            type
            initiative
            termsAndConditionsUrl
            terms
            maxBenefitAmount
            interestRate
            creditLineUpgrade
            creditLineDowngrade
            minInstallments
            maxInstallments
            dynamicDiscount {
              value
              calculationPercentage
              costSharing {
                kuvoCostSharing
                allyCostSharing
              }
            }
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
            winningTransactionInterval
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

export type ClientChallenges = GetLendingClientChallengesQuery['getClientChallenges']
export type ClientChallenge = ClientChallenges['challenges'][number]
/**
 * The entry around a benefit, with its status, expiry and redeemed value; the terms and amounts
 * are in its `benefit`.
 */
export type AccomplishBenefit = ClientChallenge['challengeAccomplishBenefits'][number]
/**
 * A goal carries progress both in transactions and in GMV; its type tells which pair counts.
 */
export type Goal = ClientChallenge['goalsProgress'][number]
export type BenefitStatistics = ClientChallenges['statistics']
/**
 * Null is taken out of the type, so whoever reads getZelvo has to check for it before passing the
 * value on.
 */
export type Zelvo = NonNullable<GetZelvoQuery['getZelvo']>
