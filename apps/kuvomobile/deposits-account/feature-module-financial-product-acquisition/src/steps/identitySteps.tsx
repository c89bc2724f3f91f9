import { IdentityVerificationType } from '@kuvo/shared-bff-util-documents'
import { useTranslation } from 'react-i18next'
import { IdentityStep } from './IdentityStep'

export function SoftIdentityVerification() {
  const { t } = useTranslation('feature-module-financial-product-acquisition', { keyPrefix: 'steps.identity.soft' })
  return (
    <IdentityStep
      title={t('title')}
      description={t('description')}
      begin={t('begin')}
      type={IdentityVerificationType.Soft}
    />
  )
}

export function HardIdentityVerification() {
  const { t } = useTranslation('feature-module-financial-product-acquisition', { keyPrefix: 'steps.identity.hard' })
  return (
    <IdentityStep
      title={t('title')}
      description={t('description')}
      begin={t('begin')}
      type={IdentityVerificationType.Hard}
    />
  )
}
