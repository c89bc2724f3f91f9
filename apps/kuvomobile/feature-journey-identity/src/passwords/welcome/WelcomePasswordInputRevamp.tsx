/*
 * Shows the password step inside the start screen's frame: the field and the other ways in go
 * together as the frame's actions, the greeting as its content. The texts have the same key prefix
 * as in the default look, so a changed translation shows in both.
 */
import { useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'
import { KeyboardAvoidingView } from 'react-native-keyboard-controller'
import { StartFrame } from '../../start/StartFrame'
import { StartMessage } from '../../start/StartMessage'
import { WaysIn } from './WaysIn'
import { WelcomePasswordField } from './WelcomePasswordField'
import { useWelcomePasswordInputContext } from './WelcomePasswordInputContext'

/** The start screen’s sunrise goes on; the password stands where its buttons were. */
export function WelcomePasswordInputRevamp() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'welcome-password-input' })
  const { userName } = useWelcomePasswordInputContext()
  const actions = (
    <>
      <WelcomePasswordField />
      <WaysIn />
    </>
  )
  // The padding makes room for the keyboard, so that it doesn't cover the field.
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.fill}>
      <StartFrame actions={actions}>
        <StartMessage title={t('title', { userName })} subtitle={t('description')} />
      </StartFrame>
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
