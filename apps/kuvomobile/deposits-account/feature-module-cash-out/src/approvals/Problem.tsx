import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import { EmptyState } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { Step } from '../components/Step'

interface ProblemProps {
  title: string
  description: string
  leaveLabel: string
  /** Missing where asking again brings nothing else. */
  onRetry?: () => void
}

/** Says what couldn't be read. Leaving answers nothing in the person's name. */
export function Problem({ title, description, leaveLabel, onRetry }: ProblemProps) {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.components' })
  const leave = useOpenSavings()
  return (
    <Step
      canGoBack={false}
      footer={
        <>
          {onRetry && (
            <Button.Primary isFullWidth onPress={() => onRetry()}>
              {t('retry')}
            </Button.Primary>
          )}
          <Button.Secondary isFullWidth onPress={leave}>
            {leaveLabel}
          </Button.Secondary>
        </>
      }
    >
      <EmptyState title={title} description={description} />
    </Step>
  )
}
