import { EmptyState, LoadFailed } from '@kuvo/ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { useFormState } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { Layout } from '../../layout/Layout'
import { UiStates } from './UiStates'
import { useCashInPseForm } from './useCashInPseForm'

/** Who pays, and from which bank. */
export function CashInPseForm() {
  const { t } = useTranslation('feature-module-cash-in', { keyPrefix: 'cash-in.screens.pse' })
  const { isLoading, isFailed, banks, form, handleSubmit, askAgain } = useCashInPseForm()
  const { isValid } = useFormState({ control: form.control })
  const retry = <Button.Secondary onPress={askAgain}>{t('no-banks.retry')}</Button.Secondary>
  return (
    <Layout.Wrapper>
      <Layout.StepHeader />
      {isFailed && <LoadFailed title={t('failed')} onRetry={askAgain} />}
      {banks?.length === 0 && (
        <EmptyState title={t('no-banks.title')} description={t('no-banks.description')} action={retry} />
      )}
      {(isLoading || Boolean(banks?.length)) && (
        <>
          <Layout.Body>
            <Text.Title variant="screen">{t('title')}</Text.Title>
            {isLoading ? <UiStates.Loading /> : <UiStates.Optimal />}
          </Layout.Body>
          <Layout.Footer>
            <Button.Primary isFullWidth disabled={!isValid || isLoading} onPress={handleSubmit}>
              {t('form.submit-label')}
            </Button.Primary>
          </Layout.Footer>
        </>
      )}
    </Layout.Wrapper>
  )
}
