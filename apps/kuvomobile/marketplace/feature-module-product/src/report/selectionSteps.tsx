import type { StepProps } from './reportForm'
import { SingleSelectionStep } from './SingleSelectionStep'
import { ReportProblemStep as Field } from './transformReportData'
import { useWords } from './useWords'
import { IllegalIssueReason, IssueType, PriceIssueReason, WrongInfoField } from './vocabulary'

const handlersOf = ({ form, goToNext, goToPrevious, onCloseModal }: StepProps) => ({
  form,
  onClose: onCloseModal,
  onBack: goToPrevious,
  onOptionSelect: goToNext,
})

export function ProblemTypeStep(props: StepProps) {
  const { title, subtitle, 'issue-types': labels } = useWords()
  const options = [
    { label: labels['wrong-info'], value: IssueType.WRONG_INFO },
    { label: labels.price, value: IssueType.PRICE },
    { label: labels.seller, value: IssueType.SELLER },
    { label: labels.offensive, value: IssueType.OFFENSIVE },
    { label: labels.illegal, value: IssueType.ILLEGAL },
    { label: labels.other, value: IssueType.OTHER },
  ]
  const own = { title, subtitle, options, fieldName: Field.ISSUE_TYPE }
  return <SingleSelectionStep {...handlersOf(props)} {...own} onBack={undefined} />
}

export function MissingInformationStep(props: StepProps) {
  const { steps, 'wrong-info-fields': labels } = useWords()
  const options = [
    { label: labels.image, value: WrongInfoField.IMAGE },
    { label: labels.size, value: WrongInfoField.SIZE },
    { label: labels.model, value: WrongInfoField.MODEL },
    { label: labels.offensive, value: WrongInfoField.OFFENSIVE },
    { label: labels.brand, value: WrongInfoField.BRAND },
    { label: labels.other, value: WrongInfoField.OTHER },
  ]
  const { title, subtitle } = steps['missing-information']
  const own = { title, subtitle, options, fieldName: Field.WRONG_INFO_ISSUE_WHICH_FIELD }
  return <SingleSelectionStep {...handlersOf(props)} {...own} />
}

export function PriceProblemStep(props: StepProps) {
  const { steps, 'price-issue-reasons': labels } = useWords()
  const options = [
    { label: labels['lower-price'], value: PriceIssueReason.COMPETITOR_LOWER_PRICE },
    { label: labels['shipping-costs'], value: PriceIssueReason.SHIPPING_EXPENSIVE },
    { label: labels['fake-discount'], value: PriceIssueReason.MISLEADING_DISCOUNT },
    { label: labels.other, value: PriceIssueReason.OTHER },
  ]
  const { title, subtitle } = steps['price-problem']
  return (
    <SingleSelectionStep
      {...handlersOf(props)}
      title={title}
      subtitle={subtitle}
      options={options}
      fieldName={Field.PRICE_ISSUE_REASON}
    />
  )
}

export function IllegalProblemStep(props: StepProps) {
  const { title, subtitle, options: labels } = useWords().steps['illegal-problem']
  const options = [
    { label: labels.replica, value: IllegalIssueReason.REPLICA },
    { label: labels['intellectual-property'], value: IllegalIssueReason.INTELLECTUAL_PROPERTY },
    { label: labels['safety-regulations'], value: IllegalIssueReason.UNSAFE },
    { label: labels['illegal-content'], value: IllegalIssueReason.ILLEGAL },
    { label: labels.other, value: IllegalIssueReason.OTHER },
  ]
  const own = { title, subtitle, options, fieldName: Field.ILLEGAL_ISSUE_REASON }
  return <SingleSelectionStep {...handlersOf(props)} {...own} />
}
