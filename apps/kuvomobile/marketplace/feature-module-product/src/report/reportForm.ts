import type { UseFormReturn } from 'react-hook-form'
import { minValue, nonEmpty, number, object, optional, picklist, pipe, string, trim } from 'valibot'
import { ReportProblemStep as Field, type ProductIssue } from './transformReportData'
import { IllegalIssueReason, IssueType, PriceIssueReason, WrongInfoField } from './vocabulary'

export type Report = Partial<ProductIssue>

/** What every step of the wizard gets. */
export interface StepProps {
  form: UseFormReturn<Report>
  /** Checks this step's fields and goes on, after the last step by sending the report. */
  goToNext: () => Promise<void>
  goToPrevious: () => void
  onCloseModal: () => void
}

interface Words {
  choose: string
  write: string
  price: string
}

/** Each step looks at its own fields alone. */
export function reportSchema({ choose, write, price }: Words) {
  const oneOf = (values: Record<string, string>) => picklist(Object.values(values), choose)
  const text = pipe(string(write), trim(), nonEmpty(write))
  return object({
    [Field.ISSUE_TYPE]: oneOf(IssueType),
    [Field.WRONG_INFO_ISSUE_WHICH_FIELD]: oneOf(WrongInfoField),
    [Field.PRICE_ISSUE_REASON]: oneOf(PriceIssueReason),
    [Field.COMPETITOR_LOWER_PRICE_NAME]: text,
    [Field.COMPETITOR_LOWER_PRICE_ACTUAL_VALUE]: pipe(number(price), minValue(1, price)),
    [Field.SELLER_ISSUE_DESCRIPTION]: text,
    [Field.OFFENSIVE_ISSUE_DESCRIPTION]: text,
    [Field.ILLEGAL_ISSUE_REASON]: oneOf(IllegalIssueReason),
    [Field.ILLEGAL_ISSUE_DESCRIPTION]: text,
    [Field.OTHER_ISSUE_DESCRIPTION]: text,
    [Field.ADDITIONAL_COMMENT]: optional(string()),
  })
}
