/*
 * Sends the changes a user makes to a product: marking or unmarking it as a favourite, and
 * reporting a problem with it. Each mutation runs inside reported. The favourites resolve to
 * nothing, while a report resolves to the server's answer.
 */
import { handleGraphQLErrors } from '@kuvo/data-access-graphql'
import {
  CREATE_PRODUCT_ISSUE_REPORT_MUTATION,
  REMOVE_FAVORITE_MUTATION,
  SAVE_FAVORITE_MUTATION,
} from '../gql-operations/mutations/products'
import { reported } from '../reported'
import { sendMutation } from '../send'
import { type ProductIssue, transformReportData } from '../transformReportData'
import type { WithClient } from '../types'

export const saveSearchProductFavorite = ({ gqlClient, productId }: WithClient<{ productId: string }>) =>
  reported(
    async () => {
      const variables = { saveFavoriteProductInput: { productId } }
      // Strict, so that an error in the answer rejects; the answer itself isn't read.
      await sendMutation(gqlClient, SAVE_FAVORITE_MUTATION, { variables, isStrict: true })
    },
    { operation: 'saveSearchProductFavorite' },
  )

export const removeSearchProductFavorite = ({ gqlClient, productId }: WithClient<{ productId: string }>) =>
  reported(
    async () => {
      const variables = { removeFavoriteProductInput: { productId } }
      await sendMutation(gqlClient, REMOVE_FAVORITE_MUTATION, { variables, isStrict: true })
    },
    { operation: 'removeSearchProductFavorite' },
  )

type Report = WithClient<{ data: ProductIssue; productId: string; allySlug: string }>

export async function createProductIssueReport({ gqlClient, data, productId, allySlug }: Report) {
  // Built outside reported, so a throw from here rejects without passing through it.
  const variables = transformReportData(data, productId, allySlug)
  return reported(
    async () => {
      const answer = await sendMutation(gqlClient, CREATE_PRODUCT_ISSUE_REPORT_MUTATION, { variables })
      // The mutation isn't strict, so errors come back in the answer and are turned into a failure
      // with this message.
      const result = handleGraphQLErrors(answer, 'Error submitting product issue report')?.createProductIssueReport
      // An answer with neither errors nor a result is a failure too.
      if (!result) throw new Error('No response data from createProductIssueReport')
      return result
    },
    { tags: { context: 'REPORT_PROBLEM_SUBMIT', productId, allySlug } },
  )
}
