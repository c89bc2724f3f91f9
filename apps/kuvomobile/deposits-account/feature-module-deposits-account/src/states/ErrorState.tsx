import { SFCLogo } from '@kuvo/deposits-ui-components'
import { Logo } from '@kuvo/ui-components-mobile'
import { Avatar, Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDepositsAccountContext } from '../page/DepositsAccountContext'
import { PageFrame } from '../page/PageFrame'

/** In the whole page's place while nobody can say how the account is. */
export function ErrorState() {
  const { t } = useTranslation('feature-journey-authenticated-cf', { keyPrefix: 'deposits-account.status.error' })
  const { actions, statuses } = useDepositsAccountContext()
  const styles = useStyles()
  const ask = { label: t('action'), onPress: actions.handleContactSupport }
  const retry = { label: t('retry'), onPress: actions.handleRetry, isLoading: statuses.isAsking }
  // What was only not heard may well be heard the next time.
  const [first, second] = statuses.isUnread ? [retry, ask] : [ask, retry]
  return (
    <PageFrame>
      <View role="alert" style={styles.words}>
        <Logo.CF size="sm" />
        <Avatar.Icon color="danger" icon={<Icon name={IconName.Error} color="danger" intensity="700" />} />
        <Text.Title variant="screen">{t('title')}</Text.Title>
        <Text.Body variant="large" intensity="strong">
          {t('subtitle')}
        </Text.Body>
        <Text.Body variant="large">{t('description')}</Text.Body>
      </View>
      <View style={styles.foot}>
        <Button.Primary isFullWidth {...first}>
          {first.label}
        </Button.Primary>
        <Button.Secondary isFullWidth {...second}>
          {second.label}
        </Button.Secondary>
        <SFCLogo style={styles.mark} />
      </View>
    </PageFrame>
  )
}

const useStyles = makeStyles((theme) => ({
  words: { flexGrow: 1, justifyContent: 'center', gap: theme.Spacing12 },
  foot: { alignItems: 'center', gap: theme.Spacing12 },
  mark: { width: 190, height: 36, marginTop: theme.Spacing12 },
}))
