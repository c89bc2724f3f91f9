import type { CreateProductIssueReportInput, ProductIssueType } from '@kuvo/shared-bff-util-documents'

/** The fields of a report on a product, as its form calls them. */
export const ReportProblemStep = {
  ISSUE_TYPE: 'issueType',
  WRONG_INFO_ISSUE_WHICH_FIELD: 'wrongInfoField',
  PRICE_ISSUE_REASON: 'priceIssueReason',
  COMPETITOR_LOWER_PRICE_NAME: 'competitorName',
  COMPETITOR_LOWER_PRICE_ACTUAL_VALUE: 'competitorPrice',
  SELLER_ISSUE_DESCRIPTION: 'sellerDescription',
  OFFENSIVE_ISSUE_DESCRIPTION: 'offensiveDescription',
  ILLEGAL_ISSUE_REASON: 'illegalReason',
  ILLEGAL_ISSUE_DESCRIPTION: 'illegalDescription',
  OTHER_ISSUE_DESCRIPTION: 'otherDescription',
  ADDITIONAL_COMMENT: 'additionalComment',
} as const

type Field = (typeof ReportProblemStep)[keyof typeof ReportProblemStep]
export type ProductIssue = { issueType: ProductIssueType; competitorPrice?: number } & {
  [Name in Exclude<Field, 'issueType' | 'competitorPrice'>]?: string
}

/** Only what belongs to the chosen problem: on the way there somebody may have filled in others. */
export function transformReportData(data: ProductIssue, productId: string, allySlug: string) {
  const { issueType, additionalComment } = data
  const input: CreateProductIssueReportInput = { issueType, productId, allySlug, ...detailsOf(data) }
  if (['WRONG_INFO', 'PRICE'].includes(issueType)) input.additionalComment = additionalComment
  return { input }
}

function detailsOf(data: ProductIssue) {
  switch (data.issueType) {
    case 'WRONG_INFO':
      return { reason: data.wrongInfoField }
    case 'PRICE': {
      const { priceIssueReason: reason, competitorName, competitorPrice } = data
      return reason === 'COMPETITOR_LOWER_PRICE' ? { reason, competitorName, competitorPrice } : { reason }
    }
    case 'SELLER':
      return { description: data.sellerDescription }
    case 'OFFENSIVE':
      return { description: data.offensiveDescription }
    case 'ILLEGAL':
      return { reason: data.illegalReason, description: data.illegalDescription }
    case 'OTHER':
      return { description: data.otherDescription }
  }
}
