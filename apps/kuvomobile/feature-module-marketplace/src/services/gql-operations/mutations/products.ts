/*
 * Holds the mutations for favourites, product issue reports and marketing preferences.
 */
import { gql } from '@kuvo/shared-bff-util-documents'

/**
 * Has no selection of its own, as the field answers with a plain value.
 */
export const SAVE_FAVORITE_MUTATION = gql(`
  mutation saveFavoriteProduct($saveFavoriteProductInput: SaveFavoriteProductInput!) {
    saveFavoriteProduct(saveFavoriteProductInput: $saveFavoriteProductInput)
  }
`)

export const REMOVE_FAVORITE_MUTATION = gql(`
  mutation removeFavoriteProduct($removeFavoriteProductInput: RemoveFavoriteProductInput!) {
    removeFavoriteProduct(removeFavoriteProductInput: $removeFavoriteProductInput)
  }
`)

/**
 * The variable is called plainly input, unlike in the other mutations here, so the variables sent
 * must have the form { input: … }.
 */
export const CREATE_PRODUCT_ISSUE_REPORT_MUTATION = gql(`
  mutation CreateProductIssueReport($input: CreateProductIssueReportInput!) {
    createProductIssueReport(input: $input) {
      success
      description
    }
  }
`)

/**
 * Returns the resulting optStatus, so the caller can read the new state from the answer.
 */
export const UPDATE_MARKETING_PREFERENCES_MUTATION = gql(`
  mutation UpdateMarketingPreference($updateMarketingPreferencesInput: UpdateMarketingPreferencesInput!) {
    updateMarketingPreferences(updateMarketingPreferencesInput: $updateMarketingPreferencesInput) {
      optStatus
    }
  }
`)
