import { Touchable } from '@kuvo/ui-components'
import { Modal } from '@kuvo/ui-components-mobile-legacy'
import { Button, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface BenefitSurveyModalProps {
  onRemindLater: () => void
  onRespondSurvey: () => void
  /** Not now, and not later either. */
  onClose: () => void
}

export function BenefitSurveyModal({ onRemindLater, onRespondSurvey, onClose }: BenefitSurveyModalProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.survey.modal' })
  const styles = useStyles()
  return (
    <>
      <Modal.Header>
        <View style={styles.header}>
          <View style={styles.tile}>
            <Icon name="heart" size={24} color="interactive" />
          </View>
          <Touchable aria-label={t('close')} onPress={() => onClose()} style={styles.cross}>
            <Icon name="close" size={24} color="interactive" />
          </Touchable>
        </View>
      </Modal.Header>
      <Modal.Content>
        <Text.Title variant="subsection" role="heading" style={styles.words}>
          {t('title')}
        </Text.Title>
        <Text.Body style={styles.words}>{t('description')}</Text.Body>
        <View style={styles.spacer} />
      </Modal.Content>
      <Modal.Footer>
        <View style={styles.footer}>
          <Button.Secondary isFullWidth onPress={() => onRemindLater()}>
            {t('cta-remind-later')}
          </Button.Secondary>
          <Button.Primary isFullWidth onPress={() => onRespondSurvey()}>
            {t('cta-respond-survey')}
          </Button.Primary>
        </View>
      </Modal.Footer>
    </>
  )
}

const useStyles = makeStyles(({ uiKit: { colors }, ...theme }) => ({
  header: { width: '100%', flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  tile: {
    width: theme.Size48,
    height: theme.Size48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.BorderRadiusRound12,
    backgroundColor: colors.kuvo[100],
  },
  cross: { width: theme.Size32, height: theme.Size32, alignItems: 'center', justifyContent: 'center' },
  words: { marginTop: theme.Spacing8 },
  spacer: { height: theme.Spacing16 },
  footer: { width: '100%', gap: theme.Spacing8 },
}))
