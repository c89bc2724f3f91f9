/*
 * Lays out the incentives for a dialog, with badge and heading in its header, the entries in its
 * content and a closing button in its footer. The detail is worked out once and shared by header
 * and content.
 */
import type { LendingIncentive } from '@kuvo/shared-state'
import { Modal } from '@kuvo/ui-components-mobile-legacy'
import { Button, Text } from '@kuvo/ui-kit'
import { useTheme } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { BenefitsBadge } from './BenefitsBadge'
import { BenefitsDetail } from './BenefitsDetail'
import { useBenefitsDetail } from './useBenefitsDetail'

/**
 * The bottom sheet takes the same props, so a change here reaches both.
 */
export interface BenefitsDetailProps {
  hideModal: () => void
  incentives: LendingIncentive[]
}

/** The content of a dialog. */
export function BenefitsModal({ hideModal, incentives }: BenefitsDetailProps) {
  const { t } = useTranslation('shared-feature-benefits')
  // Needed for the gap between the entries, which set no distances themselves.
  const theme = useTheme()
  // An empty heading falls back to the translated title.
  const detail = useBenefitsDetail(incentives)
  return (
    <>
      <Modal.Header>
        {detail.badge && <BenefitsBadge variant={detail.badge} />}
        <Text.Title variant="section">{detail.heading || t('title')}</Text.Title>
      </Modal.Header>
      <Modal.Content contentContainerStyle={{ gap: theme.Spacing16 }}>
        <BenefitsDetail {...detail} />
      </Modal.Content>
      <Modal.Footer>
        <Button.Primary isFullWidth onPress={hideModal}>
          {t('close')}
        </Button.Primary>
      </Modal.Footer>
    </>
  )
}
