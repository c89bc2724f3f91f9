/*
 * Says that the enrolment is done, with a large mark and a card of benefits below the texts. The
 * benefits are a list of translation keys, and each becomes a row with a tick. Where the button
 * leads is up to the caller.
 */
import { MessageScreen } from '@kuvo/ui-components'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { Fragment } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/**
 * Keys below the v2 prefix. The literal types let a typed t check them, which plain strings
 * wouldn't.
 */
const benefits = ['benefits.first', 'benefits.second', 'benefits.third'] as const

/**
 * Stands outside the component so that it stays the same one across renders; made inside, it would
 * be mounted anew each time.
 */
const SuccessMark = () => (
  <View testID="enrollment-confirmation-success-icon">
    <Icon name={IconName.Success} size={104} color="green" intensity="700" />
  </View>
)

export function EnrollmentConfirmationV2({ onEnter }: { onEnter: () => void }) {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'user-devices.enrollment-confirmation.v2' })
  const styles = useStyles()
  // A divider goes before each row but the first: three benefits give two dividers, and the test
  // counts them.
  return (
    <MessageScreen
      Scene={SuccessMark}
      headingLabel={t('accessibility.title-label')}
      headingTestID="enrollment-confirmation"
      title={t('title')}
      description={t('description')}
      actions={
        <Button.Primary isFullWidth onPress={onEnter}>
          {t('actions.enter')}
        </Button.Primary>
      }
    >
      <View style={styles.benefits}>
        <Text.Title variant="body">{t('benefits.title')}</Text.Title>
        <View style={styles.card}>
          {benefits.map((benefit, index) => (
            <Fragment key={benefit}>
              {index > 0 && <View testID="enrollment-confirmation-divider" style={styles.divider} />}
              <View style={styles.row}>
                <Icon name={IconName.Success} size={20} color="green" intensity="700" />
                <Text.Body variant="large">{t(benefit)}</Text.Body>
              </View>
            </Fragment>
          ))}
        </View>
      </View>
    </MessageScreen>
  )
}

/**
 * The divider has no margin of its own; the vertical padding of the rows keeps the texts away from
 * it.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  benefits: { alignSelf: 'stretch', gap: theme.Spacing12 },
  card: {
    paddingHorizontal: theme.Spacing20,
    paddingVertical: theme.Spacing8,
    borderRadius: borderRadius.xl,
    backgroundColor: colors.neutral[50],
    boxShadow: elevation.card,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12, paddingVertical: theme.Spacing12 },
  divider: { height: 1, backgroundColor: colors.neutral[200] },
}))
