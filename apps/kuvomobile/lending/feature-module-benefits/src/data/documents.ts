import { type GetLendingClientChallengesQuery, type GetZelvoQuery, gql } from '@kuvo/shared-bff-util-documents'

export const GET_LENDING_CLIENT_CHALLENGES = gql(`
  query GetLendingClientChallenges {
    getClientChallenges {
      statistics {
        dynamicDiscountGrantedCount
      }
      challenges {
        ...ChallengeFields
        challengeAccomplishBenefits {
          redeemedDiscountValue
          benefit {
            terms
            dynamicDiscount {
              value
              calculationPercentage
              costSharing {
                kuvoCostSharing
                allyCostSharing
              }
            }
          }
        }
        goalsProgress {
          conditions {
            winningTransactionInterval
          }
        }
      }
    }
  }
`)

type ClientChallenges = GetLendingClientChallengesQuery['getClientChallenges']
export type ClientChallenge = ClientChallenges['challenges'][number]
export type AccomplishBenefit = ClientChallenge['challengeAccomplishBenefits'][number]
export type Goal = ClientChallenge['goalsProgress'][number]
export type BenefitStatistics = ClientChallenges['statistics']
export type Zelvo = NonNullable<GetZelvoQuery['getZelvo']>
