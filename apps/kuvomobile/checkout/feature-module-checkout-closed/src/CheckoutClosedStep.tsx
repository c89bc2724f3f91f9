import { ampli } from '@kuvo/data-access-analytics'
import {
  isAtTill,
  OrchestratorContext,
  OrchestratorFeedbackResolver,
  type StepProps,
} from '@kuvo/shared-feature-orchestrator-flow'
import type { TFunction } from 'i18next'
import { use, useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { useCheckoutClosedFeedbackMap } from './useCheckoutClosedFeedbackMap'

/** Says why the purchase was closed before it was paid. */
export function CheckoutClosedStep({ payload }: Pick<StepProps, 'payload'>) {
  const { statusReason } = payload?.flowStepMetadata ?? {}
  const { t } = useTranslation('feature-module-checkout-closed', { keyPrefix: 'checkout-closed-feedback' })
  const hasNoCart = isAtTill(use(OrchestratorContext))
  const feedbackMap = useCheckoutClosedFeedbackMap(hasNoCart)
  const textsAtTill = (reason: string) => ({
    ...t(reason, { returnObjects: true }),
    ...t('at-till', { returnObjects: true }),
  })
  useEffect(() => {
    ampli.viewScreen({ screenName: 'QUICKPAY_CHECKOUT_FEEDBACK', status: statusReason })
  }, [statusReason])
  return (
    <OrchestratorFeedbackResolver
      statusTag={statusReason}
      feedbackMap={feedbackMap}
      translatorFn={hasNoCart ? (textsAtTill as unknown as TFunction) : t}
    />
  )
}
