import { gql } from '@kuvo/shared-bff-util-documents'

export {
  RemoveFavoriteProductDocument as REMOVE_FAVORITE_MUTATION,
  SaveFavoriteProductDocument as SAVE_FAVORITE_MUTATION,
} from '@kuvo/shared-bff-util-documents'

export const CREATE_PRODUCT_ISSUE_REPORT_MUTATION = gql(`
  mutation CreateProductIssueReport($input: CreateProductIssueReportInput!) {
    createProductIssueReport(input: $input) {
      success
      description
    }
  }
`)

export const UPDATE_MARKETING_PREFERENCES_MUTATION = gql(`
  mutation UpdateMarketingPreference($updateMarketingPreferencesInput: UpdateMarketingPreferencesInput!) {
    updateMarketingPreferences(updateMarketingPreferencesInput: $updateMarketingPreferencesInput) {
      optStatus
    }
  }
`)
