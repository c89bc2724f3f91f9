/*
 * Fills a dialog with a title, the server's description if there is one, the list of incentives
 * and a button that closes it. The incentives pass through useBuiltIncentives, which turns them
 * into entries for the list, while the title, the information and the button's label come from the
 * app's translations. It doesn't open itself: whoever shows it passes the function that hides it.
 */
import type { LendingIncentive } from '@kuvo/shared-state'
import { Modal } from '@kuvo/ui-components-mobile-legacy'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { LinearGradient } from 'expo-linear-gradient'
import { useTranslation } from 'react-i18next'
import { IncentivesList } from './IncentivesList'
import { TemporaryIncentivesColors } from './TemporaryIncentivesColors'
import { useBuiltIncentives } from './useBuiltIncentives'

interface IncentivesModalProps {
  hideModal: () => void
  incentives: LendingIncentive[]
}

/** The content of a dialog: every incentive, as it was when somebody asked. */
export function IncentivesModal({ hideModal, incentives }: IncentivesModalProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'incentives.incentives-modal' })
  const styles = useStyles()
  // The words are built once, on the first render. A changed list of incentives has no effect
  // until the dialog is mounted anew.
  const { description, items } = useBuiltIncentives(incentives)
  return (
    <>
      <LinearGradient colors={TemporaryIncentivesColors.incentivesModalGradient} style={styles.ground} />
      <Modal.Header>
        <Text.Title variant="section">{t('title')}</Text.Title>
        {description ? <Text.Body>{description}</Text.Body> : null}
      </Modal.Header>
      <Modal.Content contentContainerStyle={styles.content}>
        <IncentivesList items={items} information={t('information')} />
      </Modal.Content>
      <Modal.Footer>
        <Button.Primary isFullWidth testID="test-footer-button" onPress={hideModal}>
          {t('close')}
        </Button.Primary>
      </Modal.Footer>
    </>
  )
}

/**
 * The ground comes first and is taken out of the layout, so the rest is drawn over it; touches
 * pass through it.
 */
const useStyles = makeStyles((theme) => ({
  ground: {
    position: 'absolute',
    inset: 0,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    pointerEvents: 'none',
  },
  content: { gap: theme.Spacing16 },
}))
