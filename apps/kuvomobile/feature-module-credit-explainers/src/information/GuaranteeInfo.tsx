import { LendingModuleConstants } from '@kuvo/feature-module-lending'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { InfoModal } from './InfoModal'
import { TextLink } from './TextLink'
import { useInfoModal } from './useInfoModal'

export function GuaranteeInfoHandler({ children }: { children: ReactNode }) {
  const open = useInfoModal(LendingModuleConstants.MODAL_EVENTS.GUARANTEE_MODAL, GuaranteeInfoModal)
  return <TextLink onPress={open}>{children}</TextLink>
}

function GuaranteeInfoModal({ onCloseModal }: { onCloseModal: () => void }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'zuveri.guarantee-info-modal' })
  return (
    <InfoModal title={t('title')} cta={t('cta')} onCloseModal={onCloseModal}>
      <Typography variant="BodySmDefault" color="ColorTextBaseWeak">
        {t('description')}
      </Typography>
    </InfoModal>
  )
}
