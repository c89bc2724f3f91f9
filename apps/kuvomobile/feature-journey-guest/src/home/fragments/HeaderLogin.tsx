/*
 * Greets the guest beside the Kuvo mark and offers two ways in: the primary button logs in, the
 * secondary one signs up. Both actions come from `useEnter`, so this header holds no state and
 * decides nothing about where they lead.
 */
import { useEnter } from '@kuvo/shared-state'
import { IconName } from '@kuvo/ui-icons'
import { Button, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

export function HeaderLogin() {
  // No key prefix, because the texts come from two groups, `greeting` and `login`.
  const { t } = useTranslation('feature-journey-guest')
  const styles = useStyles()
  const { logIn, signUp } = useEnter()
  return (
    <View style={styles.header}>
      <View style={styles.greeting}>
        <View aria-hidden style={styles.mark}>
          <Icon name={IconName.KuvoFilled} color="interactive" size={32} />
        </View>
        <View style={styles.words}>
          <Text.Body variant="large">{t('greeting.subtitle')}</Text.Body>
          <Text.Title variant="section">{t('greeting.title')}</Text.Title>
        </View>
      </View>
      <View style={styles.login}>
        <Text.Title variant="subsection" intensity="stronger" align="center">
          {t('login.title')}
        </Text.Title>
        <Text.Body variant="large" align="center">
          {t('login.subtitle')}
        </Text.Body>
      </View>
      <View style={styles.buttons}>
        <Button.Primary size="sm" onPress={logIn} style={styles.button}>
          {t('login.login-button')}
        </Button.Primary>
        <Button.Secondary size="sm" onPress={signUp} style={[styles.button, styles.white]}>
          {t('login.register-button')}
        </Button.Secondary>
      </View>
    </View>
  )
}

/**
 * `words` takes the width that the 48-point mark and the gap leave, so a long greeting wraps
 * instead of pushing past the edge. `button` gives both buttons equal shares of the row, whatever
 * the length of their labels.
 */
const useStyles = makeStyles((theme) => ({
  header: { gap: theme.Spacing20 },
  greeting: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  mark: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: theme.ColorBackgroundBaseWeakest,
  },
  words: { flex: 1 },
  login: { gap: theme.Spacing4 },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly', gap: theme.Spacing12 },
  button: { flex: 1 },
  white: { backgroundColor: theme.uiKit.colors.system[50] },
}))
