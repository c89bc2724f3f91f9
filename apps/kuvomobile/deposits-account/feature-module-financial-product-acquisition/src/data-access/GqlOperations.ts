import { REGISTER_LEGAL_CONSENTS_MUTATION } from '@kuvo/data-access-legal-consents'
import { gql } from '@kuvo/shared-bff-util-documents'

export const GqlOperations = {
  mutation: {
    CREATE_DEPOSIT_ACCOUNT_PROCESS: gql(`
      mutation createDepositAccountProcess {
        createDepositAccount {
          id
        }
      }
    `),
    REGISTER_LEGAL_CONSENTS: REGISTER_LEGAL_CONSENTS_MUTATION,
    UPDATE_DEPOSIT_ACCOUNT_PROCESS: gql(`
      mutation updateDepositAccountProcess($input: UpdateDepositAccountProcessInput!) {
        updateDepositAccountProcess(updateDepositAccountProcessInput: $input) {
          id
        }
      }
    `),
    UPDATE_MARKETING_PREFERENCES_MUTATION: gql(`
      mutation updateMarketingPreferences($updateMarketingPreferencesInput: UpdateMarketingPreferencesInput!) {
        updateMarketingPreferences(updateMarketingPreferencesInput: $updateMarketingPreferencesInput) {
          optStatus
        }
      }
    `),
  },
  query: {
    LIST_COUNTRIES: gql(`
      query listCountries($listCountriesInput: ListCountriesInput) {
        listCountries(listCountriesInput: $listCountriesInput) {
          countries {
            code
            name
          }
        }
      }
    `),
    // Analytics get all of "client": nothing personal belongs into it.
    GET_DEPOSIT_ACCOUNT_PROCESS: gql(`
      query getDepositAccountProcess($input: GetDepositAccountProcessInput!) {
        getDepositAccountProcess(getDepositAccountProcessInput: $input) {
          id
          status
          currentStep {
            name
          }
          currentScreen {
            current
            previous
            next
          }
          client {
            type
          }
        }
      }
    `),
    GET_LIST_OCCUPATIONS: gql(`
      query listOccupations {
        listOccupations {
          occupations {
            name
            value
            icon
            economicActivity
          }
        }
      }
    `),
    GET_LIST_ROAD_TYPES: gql(`
      query listStreetPrincipalTypes {
        listStreetPrincipalTypes {
          streetPrincipalTypes {
            name
            value
          }
        }
      }
    `),
    GET_DEPOSITS_ACCOUNT_FEATURES: gql(`
      query getDepositsAccountFeatures {
        getDepositsAccountFeatures {
          accountRules {
            label
            value
          }
          effectiveAnnualRate
          features {
            title
            description
            icon
          }
          urls {
            termsAndConditionsUrl
            unifiedTotalValueUrl
          }
        }
      }
    `),
    LIST_ECONOMIC_ACTIVITIES: gql(`
      query listEconomicActivities {
        listEconomicActivities {
          economicActivities {
            ciiuCode
            name
          }
        }
      }
    `),
    GET_CAN_CREATE_ACCOUNT_QUERY: gql(`
      query getCanCreateAccount {
        getClientIsActive {
          clientId
          hasActiveSavingsAccounts
          isBlocked
        }
      }
    `),
    GET_CF_CLIENT_QUERY: gql(`
      query GetCFMarketingPreferences {
        getMarketingPreferences {
          optStatus
        }
      }
    `),
    GET_PERSONAL_DATA_TREATMENT_CONTENT: gql(`
      query getPersonalDataTreatmentContent {
        getPersonalDataTreatmentContent {
          titleIndexes
          content {
            tag
            text
            subsection {
              tag
              text
              subsection {
                tag
                text
              }
            }
          }
        }
      }
    `),
  },
}

export const REJECT_ONBOARDING_MUTATION = gql(`
  mutation rejectOnboarding($rejectOnboardingInput: RejectOnboardingInput!) {
    rejectOnboarding(rejectOnboardingInput: $rejectOnboardingInput) {
      success
    }
  }
`)
