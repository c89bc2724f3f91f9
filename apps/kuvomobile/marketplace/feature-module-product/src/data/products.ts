import { request } from '@kuvo/data-access-graphql'
import type { WithClient } from '@kuvo/shared-feature-marketplace'
import { allData, reported } from '@kuvo/shared-feature-marketplace'
import { type ProductIssue, transformReportData } from '../report/transformReportData'
import { CREATE_PRODUCT_ISSUE_REPORT_MUTATION, REMOVE_FAVORITE_MUTATION, SAVE_FAVORITE_MUTATION } from './mutations'

export const saveSearchProductFavorite = ({ gqlClient, productId }: WithClient<{ productId: string }>) =>
  reported(
    async () => {
      const variables = { saveFavoriteProductInput: { productId } }
      await request(gqlClient, SAVE_FAVORITE_MUTATION, { variables, ...allData('Error saving a favourite') })
    },
    { operation: 'saveSearchProductFavorite' },
  )

export const removeSearchProductFavorite = ({ gqlClient, productId }: WithClient<{ productId: string }>) =>
  reported(
    async () => {
      const variables = { removeFavoriteProductInput: { productId } }
      await request(gqlClient, REMOVE_FAVORITE_MUTATION, { variables, ...allData('Error removing a favourite') })
    },
    { operation: 'removeSearchProductFavorite' },
  )

type Report = WithClient<{ data: ProductIssue; productId: string; allySlug: string; idempotencyKey?: string }>

export async function createProductIssueReport({ gqlClient, data, productId, allySlug, idempotencyKey }: Report) {
  const variables = transformReportData(data, productId, allySlug)
  return reported(
    async () => {
      const options = { variables, idempotencyKey, failure: 'Error submitting product issue report' }
      const answer = await request(gqlClient, CREATE_PRODUCT_ISSUE_REPORT_MUTATION, options)
      const result = answer.createProductIssueReport
      if (!result) throw new Error('No response data from createProductIssueReport')
      return result
    },
    { tags: { context: 'REPORT_PROBLEM_SUBMIT', productId, allySlug } },
  )
}
