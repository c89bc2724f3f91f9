import { Avatar, Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { MONITOR_EVENTS } from '../analytics'
import { useCarouselVisit } from './carousel/useCarouselVisit'
import { useScreenContext } from './ScreenContext'
import { StartLayout } from './StartLayout'

/** For the person whom this phone remembers. */
export function LoggedInV2Fragment() {
  const { identityTranslator: t, userName, canEnterPassword, isRequestOtpLoading, ...screen } = useScreenContext()
  const visit = useCarouselVisit(MONITOR_EVENTS.FEATURE_JOURNEY_IDENTITY_LOGGED_IN_V2)
  const styles = useStyles()
  const RequestCode = canEnterPassword ? Button.Secondary : Button.Primary
  return (
    <StartLayout visit={visit}>
      <View style={styles.card}>
        <Avatar.Initials name={userName} />
        <View style={styles.words}>
          <Text.Title variant="body" numberOfLines={1} role="heading">
            {t('account-creation.logged-salute', { userName })}
          </Text.Title>
          <Text.Body intensity="weak">{t('account-creation.logged-welcome-message')}</Text.Body>
        </View>
      </View>
      {canEnterPassword && (
        <Button.Primary isFullWidth onPress={visit.leavingBy(screen.handleEnterPassword)}>
          {t('account-creation.actions.enter-password')}
        </Button.Primary>
      )}
      <RequestCode isFullWidth isLoading={isRequestOtpLoading} onPress={visit.leavingBy(screen.handleRequestOtp)}>
        {t('account-creation.actions.request-otp')}
      </RequestCode>
      <Button.Ghost isFullWidth disabled={isRequestOtpLoading} onPress={visit.leavingBy(screen.handleChangeUser)}>
        {t('account-creation.actions.change-user')}
      </Button.Ghost>
    </StartLayout>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing12,
    padding: theme.Spacing12,
    marginBottom: theme.Spacing8,
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.lg,
    backgroundColor: colors.neutral[50],
  },
  words: { flex: 1, gap: theme.Spacing4 },
}))
