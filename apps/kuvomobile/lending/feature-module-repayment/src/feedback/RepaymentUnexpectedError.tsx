import { useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { RepaymentStepWizard } from '../wizard/StepPage'
import { RepaymentStepWizardButton } from '../wizard/StepWizard'
import { ResultMessage } from './ResultMessage'

interface UnexpectedErrorParams {
  showRetry?: boolean
  /** Somebody answered, and said no: it wasn’t the connection. */
  isRefused?: boolean
}

export function RepaymentUnexpectedError({ onExit }: { onExit: () => void }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'unexpected-error' })
  const { showRetry = true, isRefused } = useKuvoRoute<UnexpectedErrorParams | undefined>().params ?? {}
  const navigation = useKuvoNavigation()
  return (
    <RepaymentStepWizard>
      <ResultMessage
        color="warning"
        icon="warning"
        title={t('title')}
        message={t(isRefused ? 'refused' : 'message')}
        actions={
          <>
            <RepaymentStepWizardButton variant="ghost" colorScheme="subtle" onPress={onExit}>
              {t('exit-cta')}
            </RepaymentStepWizardButton>
            {showRetry && (
              <RepaymentStepWizardButton onPress={() => navigation.goBack()}>{t('cta')}</RepaymentStepWizardButton>
            )}
          </>
        }
      />
    </RepaymentStepWizard>
  )
}
