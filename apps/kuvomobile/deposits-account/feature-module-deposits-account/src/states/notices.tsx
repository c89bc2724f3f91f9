import { Avatar, Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles, useTheme } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDepositsAccountContext } from '../page/DepositsAccountContext'

type Actions = ReturnType<typeof useDepositsAccountContext>['actions']

const palettes = { info: 'aqua', warning: 'yellow', danger: 'red' } as const

/** Says what is special about an account, above the money in it. */
function notice(
  status: string,
  icon: IconName,
  kind: keyof typeof palettes,
  action: 'handleContactSupport' | 'handleActivateAccount' | ('handleCashIn' & keyof Actions),
) {
  return function StatusNotice() {
    const { t } = useTranslation('feature-journey-authenticated-cf', { keyPrefix: 'deposits-account.status' })
    const { actions } = useDepositsAccountContext()
    const styles = useStyles()
    const ramp = useTheme().uiKit.colors[palettes[kind]]
    return (
      <View role="status" style={[styles.notice, { backgroundColor: ramp[50], borderColor: ramp[200] }]}>
        <Avatar.Icon color={kind} icon={<Icon name={icon} rawColor={ramp[700]} />} style={styles.circle} />
        <View style={styles.words}>
          <Text.Title variant="body" align="center">
            {t(`${status}.title`)}
          </Text.Title>
          <Text.Body align="center">{t(`${status}.subtitle`)}</Text.Body>
        </View>
        <Button.Primary size="sm" onPress={actions[action]}>
          {t(`${status}.action`)}
        </Button.Primary>
      </View>
    )
  }
}

export const Abandoned = notice('abandoned', IconName.Barricade, 'info', 'handleContactSupport')
export const Blocked = notice('blocked', IconName.Lock, 'warning', 'handleContactSupport')
export const ClientDeath = notice('client-death', IconName.Lock, 'warning', 'handleContactSupport')
export const Closed = notice('closed', IconName.Error, 'danger', 'handleContactSupport')
export const Frozen = notice('frozen', IconName.Snowflake, 'info', 'handleActivateAccount')
export const Inactive = notice('inactive', IconName.Barricade, 'info', 'handleCashIn')
export const Seized = notice('seized', IconName.Lock, 'warning', 'handleContactSupport')

const useStyles = makeStyles((theme) => ({
  notice: {
    alignItems: 'center',
    gap: theme.Spacing12,
    padding: theme.Spacing20,
    borderWidth: 1,
    borderRadius: theme.uiKit.borderRadius.xl,
  },
  circle: { borderRadius: 24 },
  words: { gap: theme.Spacing2 },
}))
