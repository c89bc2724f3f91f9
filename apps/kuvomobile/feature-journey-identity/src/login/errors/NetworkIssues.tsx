/*
 * Explains a lost connection, shows live checks of the network and the internet, and offers a
 * retry or a phone call. NetworkIssues ties this to the route and to the retry stored in the login
 * context; ConnectionLost draws it and knows only its two callbacks, so it can also be used
 * without that route. The checks inform but don't hold back the retry.
 */
import { MessageScreen } from '@kuvo/ui-components'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { CHANNELS_LINKS } from '@kuvo/util-contact-channels'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { openURLExternally } from '@kuvo/utils'
import { useNetInfo } from '@react-native-community/netinfo'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useNationalIdLoginContext } from '../NationalIdLoginContext'

/** The route’s page, over the screen with all that was typed: that one tries again what has failed. */
export function NetworkIssues() {
  const { goBack } = useKuvoNavigation()
  const { retry } = useNationalIdLoginContext()
  // Goes back first, so that the retry runs with this page already told to leave and can lead on
  // from the screen beneath. If no screen has stored a retry, this only goes back.
  function tryAgain() {
    goBack()
    void retry?.()
  }
  return <ConnectionLost onRetry={tryAgain} onGoBack={goBack} />
}

interface ConnectionLostProps {
  onRetry: () => void
  onGoBack: () => void
}

export function ConnectionLost({ onRetry, onGoBack }: ConnectionLostProps) {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'network-issues' })
  const { isConnected, isInternetReachable } = useNetInfo()
  // NetInfo gives null while the state isn't known yet. Only a definite false counts as a failure,
  // so the page doesn't flash a red check before the first answer.
  const hasNetwork = isConnected !== false
  // Internet is never shown as working without a network. Connected true with reachable null
  // passes both checks; true with false fails only the second; connected false fails both,
  // whatever reachable says.
  const hasInternet = hasNetwork && isInternetReachable !== false
  const styles = useStyles()
  const checks = (
    <>
      <Text.Title variant="section">{t('checks.title')}</Text.Title>
      <View aria-live="polite" style={styles.checks}>
        <Check
          icon={hasNetwork ? IconName.WifiHigh : IconName.WifiSlash}
          title={t('checks.network.title')}
          result={t(hasNetwork ? 'checks.network.connected' : 'checks.network.disconnected')}
          isPassed={hasNetwork}
        />
        <Check
          icon={IconName.Globe}
          title={t('checks.internet.title')}
          result={t(hasInternet ? 'checks.internet.connected' : 'checks.internet.disconnected')}
          isPassed={hasInternet}
        />
      </View>
      <Text.Body variant="large" intensity="weak" style={styles.advice}>
        {t(hasInternet ? 'advice.connected' : 'advice.disconnected')}
      </Text.Body>
    </>
  )
  return (
    <MessageScreen
      handleGoBack={onGoBack}
      title={t('title')}
      description={t('description')}
      details={checks}
      actions={
        <>
          <Button.Primary isFullWidth onPress={onRetry}>
            {t('actions.try-again')}
          </Button.Primary>
          <Button.Ghost isFullWidth onPress={() => void openURLExternally(`tel:${CHANNELS_LINKS.kuvo_phone_call}`)}>
            {t('actions.call')}
          </Button.Ghost>
        </>
      }
    />
  )
}

interface CheckProps {
  icon: IconName
  title: string
  result: string
  isPassed: boolean
}

/**
 * One row of the checks: what is tested, its result in words and a closing tick or cross. The
 * state is told by icon and text as well as by colour, so it doesn't depend on telling green from
 * red.
 */
function Check({ icon, title, result, isPassed }: CheckProps) {
  const styles = useStyles()
  const color = isPassed ? 'success' : 'danger'
  return (
    <View style={styles.check}>
      <View style={[styles.circle, isPassed ? styles.passed : styles.failed]}>
        <Icon name={icon} size={20} color={color} intensity="700" />
      </View>
      <View style={styles.words}>
        <Text.Body variant="large" intensity="strong">
          {title}
        </Text.Body>
        <Text.Body color={isPassed ? 'neutral' : 'danger'} intensity={isPassed ? 'weak' : '700'}>
          {result}
        </Text.Body>
      </View>
      <Icon name={isPassed ? IconName.Check : IconName.Close} size={20} color={color} intensity="700" />
    </View>
  )
}

/**
 * The words take the width left between the two icons, which keeps the tick or cross at the right
 * edge. The minimum height lets a row grow when its text wraps.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors, size }, ...theme }) => ({
  checks: { gap: theme.Spacing8 },
  check: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12, minHeight: 56 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: size[40],
    height: size[40],
    borderWidth: 1,
    borderRadius: borderRadius.full,
  },
  passed: { backgroundColor: colors.green[100], borderColor: colors.green[200] },
  failed: { backgroundColor: colors.red[100], borderColor: colors.red[200] },
  words: { flex: 1 },
  advice: { marginBottom: theme.Spacing8 },
}))
