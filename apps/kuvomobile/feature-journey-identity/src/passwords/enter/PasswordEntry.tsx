import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { use } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { PasswordField } from '../../fields/PasswordField'
import { ScamWarningModal } from '../../identity-verification/components/ScamWarningModal'
import type { usePasswordEntry } from './usePasswordEntry'

interface PasswordEntryProps extends ReturnType<typeof usePasswordEntry> {
  autoFocus?: boolean
}

/** The password’s field, and the way on for whoever has forgotten it. */
export function PasswordEntry({
  control,
  autoFocus = true,
  isResetting,
  handleLogin,
  handleResetPassword,
}: PasswordEntryProps) {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'password-input' })
  const styles = useStyles()
  const { showModal, hideModal } = use(ModalContext)

  // Whoever is being talked into it gets a moment to think.
  const warnFirst = () =>
    showModal({
      mode: 'bottom',
      onCancel: hideModal,
      content: (
        <ScamWarningModal
          onCloseModal={hideModal}
          onChangePassword={() => {
            hideModal()
            void handleResetPassword()
          }}
        />
      ),
    })

  return (
    <View style={styles.box}>
      <PasswordField
        control={control}
        name="password"
        placeholder={t('form.password.placeholder')}
        emptyError={t('form.password.errors.empty')}
        autoComplete="current-password"
        autoFocus={autoFocus}
        returnKeyType="go"
        onSubmitEditing={handleLogin}
      />
      <Text.Interactive
        color="interactive"
        intensity="700"
        aria-disabled={isResetting}
        onPress={isResetting ? undefined : warnFirst}
        style={styles.forgotten}
      >
        {t('actions.forgot-password')}
      </Text.Interactive>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  box: { gap: theme.Spacing12 },
  forgotten: { alignSelf: 'flex-start', paddingVertical: theme.Spacing12, textDecorationLine: 'underline' },
}))
