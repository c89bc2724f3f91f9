import type { ComponentType } from 'react'
import type { FieldPath } from 'react-hook-form'
import { LowerPriceFoundStep } from './LowerPriceFoundStep'
import type { Report, StepProps } from './reportForm'
import { IllegalProblemStep, MissingInformationStep, PriceProblemStep, ProblemTypeStep } from './selectionSteps'
import {
  AdditionalCommentStep,
  IllegalProblemDetailsStep,
  OffensiveProblemStep,
  OtherProblemStep,
  SellerProblemStep,
} from './textSteps'
import { ReportProblemStep as Field } from './transformReportData'
import { PriceIssueReason } from './vocabulary'

interface Step {
  id: string
  component: ComponentType<StepProps>
  /** What has to be right before the next step. */
  fieldsToValidate: FieldPath<Report>[]
}

const step = (id: string, component: Step['component'], ...fieldsToValidate: FieldPath<Report>[]): Step => ({
  id,
  component,
  fieldsToValidate,
})

const problemType = step('problem-type', ProblemTypeStep, Field.ISSUE_TYPE)
const missingInformation = step('missing-information', MissingInformationStep, Field.WRONG_INFO_ISSUE_WHICH_FIELD)
const priceProblem = step('price-problem', PriceProblemStep, Field.PRICE_ISSUE_REASON)
const lowerPriceFound = step(
  'lower-price-found',
  LowerPriceFoundStep,
  Field.COMPETITOR_LOWER_PRICE_NAME,
  Field.COMPETITOR_LOWER_PRICE_ACTUAL_VALUE,
)
const sellerProblem = step('seller-problem', SellerProblemStep, Field.SELLER_ISSUE_DESCRIPTION)
const offensiveProblem = step('offensive-problem', OffensiveProblemStep, Field.OFFENSIVE_ISSUE_DESCRIPTION)
const illegalProblem = step('illegal-problem', IllegalProblemStep, Field.ILLEGAL_ISSUE_REASON)
const illegalDetails = step('illegal-problem-details', IllegalProblemDetailsStep, Field.ILLEGAL_ISSUE_DESCRIPTION)
const otherProblem = step('other-problem', OtherProblemStep, Field.OTHER_ISSUE_DESCRIPTION)
const additionalComment = step('additional-comment', AdditionalCommentStep, Field.ADDITIONAL_COMMENT)

/** The way that what was chosen so far leads. */
export function getReportProblemSteps(issueType?: string, priceIssueReason?: string): Step[] {
  switch (issueType) {
    case 'WRONG_INFO':
      return [problemType, missingInformation, additionalComment]
    case 'PRICE':
      return priceIssueReason === PriceIssueReason.COMPETITOR_LOWER_PRICE
        ? [problemType, priceProblem, lowerPriceFound, additionalComment]
        : [problemType, priceProblem, additionalComment]
    case 'SELLER':
      return [problemType, sellerProblem]
    case 'OFFENSIVE':
      return [problemType, offensiveProblem]
    case 'ILLEGAL':
      return [problemType, illegalProblem, illegalDetails]
    case 'OTHER':
      return [problemType, otherProblem]
    default:
      return [problemType, additionalComment]
  }
}
