/*
 * Offers the two ways to an account, logging in as the primary button and signing up as the
 * quieter one, both through the shared useEnter hook.
 */
import { useEnter } from '@kuvo/shared-state'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'

/** For pages that show something only to whoever has an account. */
export function EnterButtons() {
  const { t } = useTranslation('feature-journey-guest', { keyPrefix: 'login' })
  const { logIn, signUp } = useEnter()
  return (
    <View style={styles.buttons}>
      <Button.Primary isFullWidth onPress={logIn}>
        {t('login-button')}
      </Button.Primary>
      <Button.Ghost isFullWidth onPress={signUp}>
        {t('register-button')}
      </Button.Ghost>
    </View>
  )
}

/**
 * Stretches by itself, so the buttons keep the full width in a parent that centres its children.
 */
const styles = StyleSheet.create({ buttons: { alignSelf: 'stretch', gap: 8 } })
