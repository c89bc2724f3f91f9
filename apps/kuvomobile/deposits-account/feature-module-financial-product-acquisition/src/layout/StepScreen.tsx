import { Form } from '@kuvo/ui-components-mobile'
import { Button, type IconName } from '@kuvo/ui-kit'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { useDepositsAccountNavigationContext } from '../process/ProductInformationStepperProvider'
import { AcquisitionProductLayout, useExitQuestion } from './AcquisitionProductLayout'
import { useBoundedWait } from './useBoundedWait'

const PATIENCE_MS = 15_000

interface StepScreenProps {
  title: string
  description?: ReactNode
  icon?: IconName
  children?: ReactNode
  /** Above the button. */
  note?: ReactNode
  /** Above the button, for something else to do. */
  action?: ReactNode
  submitLabel: string
  onSubmit: () => void
  /** Beside the step's own sending. */
  isLoading?: boolean
  disabled?: boolean
  /** What went wrong before the step could be sent. */
  failure?: string | false
  /** Within the step; else the server leads back to the one before it. */
  onBack?: () => void
  /** Out of the opening; asks first, unless said otherwise. */
  onClose?: () => void
  isSystemBackOff?: boolean
}

/** A step that asks for something. What was typed stays until the server leads on. */
export function StepScreen({
  title,
  description,
  icon,
  children,
  note,
  action,
  submitLabel,
  onSubmit,
  isLoading = false,
  disabled,
  failure,
  onBack,
  onClose,
  isSystemBackOff = false,
}: StepScreenProps) {
  const { t } = useTranslation('feature-module-financial-product-acquisition', { keyPrefix: 'steps' })
  const stepper = useDepositsAccountNavigationContext()
  const askToLeave = useExitQuestion()
  const isBusy = isLoading || stepper.isLoading
  const goBack = onBack ?? stepper.goBack
  const hasFailed = useBoundedWait(PATIENCE_MS)
  const { Root, Header, Body, Footer } = AcquisitionProductLayout
  return (
    <Root onSystemBack={isSystemBackOff || isBusy ? undefined : (goBack ?? onClose ?? askToLeave)}>
      <Header onBack={isBusy ? undefined : goBack} onClose={onClose} />
      <Body title={title} description={description} icon={icon}>
        {children}
      </Body>
      <Footer>
        <Form.FormMessage>{!isBusy && (failure || (hasFailed && t('failed')))}</Form.FormMessage>
        {note}
        {action}
        <Button.Primary isFullWidth isLoading={isBusy} disabled={disabled} onPress={onSubmit}>
          {submitLabel}
        </Button.Primary>
      </Footer>
    </Root>
  )
}
