import { LegalConsentType } from '@kuvo/shared-bff-util-documents'
import { BaseCard } from '@kuvo/ui-components'
import { IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { useRegisterConsents } from '../hooks/mutations'
import { StepScreen } from '../layout/StepScreen'
import { useDepositsAccountNavigationContext } from '../process/ProductInformationStepperProvider'

const { CfDataTransfer, CfProductDataProcessingAgreement } = LegalConsentType

/** Which data pass to the financing company, and the leave for it. */
export function PersonalInformationSharing() {
  const { t } = useTranslation('feature-module-financial-product-acquisition', {
    keyPrefix: 'steps.personal-information-sharing',
  })
  const { goToNextAction } = useDepositsAccountNavigationContext()
  const consents = useRegisterConsents()
  const styles = useStyles()
  return (
    <StepScreen
      title={t('title')}
      description={t('description')}
      icon={IconName.ShieldCheck}
      isLoading={consents.isPending}
      failure={consents.isError && t('failed')}
      note={<Text.Legal align="center">{t('terms')}</Text.Legal>}
      submitLabel={t('actions.submit-button')}
      onSubmit={() =>
        consents.mutate([CfDataTransfer, CfProductDataProcessingAgreement], { onSuccess: () => goToNextAction({}) })
      }
    >
      <BaseCard style={styles.kinds}>
        {[t('data.dni'), t('data.name'), t('data.cellphone'), t('data.mail')].map((kind) => (
          <Text.Body key={kind} variant="large">
            {kind}
          </Text.Body>
        ))}
      </BaseCard>
      <Text.Body>{t('update-info-label')}</Text.Body>
    </StepScreen>
  )
}

const useStyles = makeStyles((theme) => ({ kinds: { gap: theme.Spacing12, padding: theme.Spacing20 } }))
