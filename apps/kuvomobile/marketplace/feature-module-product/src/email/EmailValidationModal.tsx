import { Modal } from '@kuvo/ui-components-mobile-legacy'
import { Button, type ButtonProps, Icon, Text, type TextProps } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { EmailValidationTextInput } from './EmailValidationTextInput'
import type { useAccountEmailValidation } from './useAccountEmailValidation'
import { looksLikeEmail, useEmailInputValidation } from './useEmailInputValidation'

type EmailValidationModalProps = { validation: ReturnType<typeof useAccountEmailValidation> }

/** Asks a client for an e-mail that the shop can use. It shows itself when the account has none. */
export function EmailValidationModal({ validation }: EmailValidationModalProps) {
  return (
    <Modal.Root closable visible={validation.isModalOpen} onCancel={validation.closeModal}>
      <EmailForm validation={validation} />
    </Modal.Root>
  )
}

function EmailForm({ validation }: EmailValidationModalProps) {
  const { t } = useTranslation('feature-module-marketplace')
  const styles = useStyles()
  const { account, email, newEmailStatus, hasFailed, isLoading } = validation
  const input = useEmailInputValidation()

  const checkAccount = useEffectEvent(input.checkAccountEmailStatus)
  const checkNewEmail = useEffectEvent(input.checkNewEmailStatus)
  useEffect(() => {
    // A field that nobody has filled in isn't right yet.
    if (account?.status?.reason) checkAccount(account.status)
  }, [account])
  useEffect(() => checkNewEmail(newEmailStatus), [newEmailStatus])

  /** What was wrong with the last address isn't said of another one. */
  const change = (text: string) => {
    validation.setEmail(text)
    if (looksLikeEmail(text)) input.checkEmailInput(text)
  }
  const goOn = () => {
    if (input.checkEmailInput(email)) void validation.validateNewEmail()
  }
  const failure = hasFailed ? t('email-validation-modal.failed') : ''
  return (
    <View style={styles.form}>
      <WarningLogoContainer>
        <Icon name="warning" color="warning" />
      </WarningLogoContainer>
      <ModalTitle>{t('email-validation-modal.title')}</ModalTitle>
      <ModalBody>{t('email-validation-modal.body')}</ModalBody>
      <EmailValidationTextInput
        label={t('email-validation-modal.email-input.label')}
        placeholder={account?.email}
        value={email}
        onChangeText={(text) => change(text.trim())}
        onSubmitEditing={goOn}
        state={input.inputState}
        errorMessage={failure || (input.errorMessage && t(input.errorMessage))}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
        editable={!isLoading}
      />
      <ContinueButton isLoading={isLoading} onPress={goOn}>
        {t('email-validation-modal.continue')}
      </ContinueButton>
    </View>
  )
}

const ModalTitle = (props: TextProps) => <Text.Title variant="section" role="heading" {...props} />
const ModalBody = (props: TextProps) => <Text.Body {...props} />
const ContinueButton = (props: ButtonProps) => <Button.Primary isFullWidth {...props} />
const WarningLogoContainer = ({ children }: { children: ReactNode }) => <View style={useStyles().logo}>{children}</View>

const useStyles = makeStyles((theme) => ({
  form: { gap: theme.Spacing16 },
  logo: {
    width: theme.Size48,
    height: theme.Size48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.BorderRadiusRound16,
    backgroundColor: theme.uiKit.colors.yellow[50],
  },
}))
