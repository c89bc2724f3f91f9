/*
 * Makes two waiting screens from one factory; they differ only in the translation branch their
 * texts come from. Each fills StatusScreen with a spinner and puts a bordered note with an icon in
 * its footer. Nothing here ends the wait: no timer or navigation is started.
 */
import { Icon, IconName, Loader, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { StatusScreen } from './StatusScreen'

/** Stays until the server leads on, or the person has waited enough. */
const waitingWith = (texts: 'idv.application-loader' | 'idv-heavy-loader') =>
  function WaitingScreen() {
    const { t } = useTranslation('feature-journey-identity')
    const styles = useStyles()
    return (
      <StatusScreen
        mark={<Loader size="md" color="interactive" intensity="default" testID="icon-loader" />}
        title={t(`${texts}.title`)}
        subtitle={t(`${texts}.subtitle`)}
      >
        <View style={styles.note}>
          <View style={styles.icon}>
            <Icon name={IconName.Users} />
          </View>
          <View style={styles.words}>
            <Text.Title variant="body" intensity="strong">
              {t(`${texts}.warning.title`)}
            </Text.Title>
            <Text.Body intensity="strong">{t(`${texts}.warning.description`)}</Text.Body>
          </View>
        </View>
      </StatusScreen>
    )
  }

/**
 * Built once, at module level. Calling the factory during a render would give React a new
 * component type each time and remount the screen.
 */
export const IdvApplicationLoader = waitingWith('idv.application-loader')
export const IdvApplicationHeavyLoader = waitingWith('idv-heavy-loader')

/**
 * The words may shrink because their 80% and the icon's 40 can fill the row: in 200 of inner
 * width, 160 + 40 leaves nothing for the gap, which then comes off the words.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing12,
    padding: theme.Spacing16,
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.xl,
  },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: borderRadius.md,
    backgroundColor: colors.kuvo[50],
  },
  words: { width: '80%', flexShrink: 1 },
}))
