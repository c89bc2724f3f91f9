import { valibotResolver } from '@hookform/resolvers/valibot'
import { useState } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { getReportProblemSteps } from './getReportProblemSteps'
import { ReportResultScreen } from './ReportResultScreen'
import { type Report, reportSchema } from './reportForm'
import type { ProductIssue } from './transformReportData'
import { useCreateProductIssueReport } from './useCreateProductIssueReport'

interface ReportProblemFormProps {
  productId: string
  allySlug: string
  onClose: () => void
}

/** From what is wrong with a product to the report that tells of it. */
export function ReportProblemForm({ productId, allySlug, onClose }: ReportProblemFormProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'report-problem.errors' })
  const words = { choose: t('choose'), write: t('write'), price: t('price') }
  const form = useForm<Report>({ resolver: valibotResolver(reportSchema(words)) as never })
  const [position, setPosition] = useState(0)
  const [result, setResult] = useState<'success' | 'error'>()
  const { mutateAsync } = useCreateProductIssueReport({
    productId,
    allySlug,
    onSuccess: () => setResult('success'),
    onError: () => setResult('error'),
  })

  const chosen = useWatch({ control: form.control, name: ['issueType', 'priceIssueReason'] })
  const step = getReportProblemSteps(...chosen)[position]

  async function goToNext() {
    if (!step || !(await form.trigger(step.fieldsToValidate, { shouldFocus: true }))) return
    // A tap has chosen a moment ago.
    const steps = getReportProblemSteps(...form.getValues(['issueType', 'priceIssueReason']))
    if (position + 1 < steps.length) return setPosition(position + 1)
    await mutateAsync(form.getValues() as ProductIssue).catch(() => {})
  }

  if (result === 'success') return <ReportResultScreen variant="success" onAction={onClose} />
  // All that was written is still there, to be sent again.
  if (result === 'error') return <ReportResultScreen variant="error" onAction={() => setResult(undefined)} />
  if (!step) return null
  const { component: Step, id } = step
  return (
    <Step
      key={id}
      form={form}
      goToNext={goToNext}
      goToPrevious={() => setPosition(position - 1)}
      onCloseModal={onClose}
    />
  )
}
