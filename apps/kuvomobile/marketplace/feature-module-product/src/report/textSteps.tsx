import { CommentStep } from './CommentStep'
import type { StepProps } from './reportForm'
import { ReportProblemStep as Field } from './transformReportData'
import { useWords } from './useWords'

export function SellerProblemStep(props: StepProps) {
  const { steps, buttons } = useWords()
  return (
    <CommentStep
      {...props}
      {...steps['seller-problem']}
      placeholder={steps['additional-comment'].placeholder}
      buttonText={buttons.next}
      fieldName={Field.SELLER_ISSUE_DESCRIPTION}
      disabledButton
    />
  )
}

export function OffensiveProblemStep(props: StepProps) {
  const { steps, buttons } = useWords()
  return (
    <CommentStep
      {...props}
      {...steps['offensive-problem']}
      placeholder={steps['additional-comment'].placeholder}
      buttonText={buttons.next}
      fieldName={Field.OFFENSIVE_ISSUE_DESCRIPTION}
      disabledButton
    />
  )
}

export function OtherProblemStep(props: StepProps) {
  const { steps, buttons } = useWords()
  return (
    <CommentStep
      {...props}
      {...steps['other-problem']}
      buttonText={buttons.next}
      fieldName={Field.OTHER_ISSUE_DESCRIPTION}
      disabledButton
    />
  )
}

export function IllegalProblemDetailsStep(props: StepProps) {
  const { steps, buttons } = useWords()
  const words = steps['illegal-problem']
  return (
    <CommentStep
      {...props}
      title={words['details-title']}
      subtitle={words['details-subtitle']}
      placeholder={words['details-placeholder']}
      checkboxLabel={words.confirmation}
      buttonText={buttons.submit}
      fieldName={Field.ILLEGAL_ISSUE_DESCRIPTION}
      disabledButton
    />
  )
}

export function AdditionalCommentStep(props: StepProps) {
  const { steps, buttons } = useWords()
  return (
    <CommentStep
      {...props}
      {...steps['additional-comment']}
      buttonText={buttons.submit}
      fieldName={Field.ADDITIONAL_COMMENT}
    />
  )
}
