/*
 * Shows a waiting screen and, as an effect, asks for the account through the shared context. The
 * request goes out as soon as a password is there, or at once when the sign-up has no password
 * step. After a success this screen doesn't navigate; after a failure it logs the error and goes
 * back one screen.
 */
import { AuthModuleUtils } from '@kuvo/feature-module-auth'
import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { AuthLayoutStyles, InfoCard } from '@kuvo/ui-components'
import { Logo } from '@kuvo/ui-components-mobile'
import { IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useNationalIdLoginContext } from '../../login/NationalIdLoginContext'
import { useAccountCreationContext } from '../journey/AccountCreationContext'

/** Asks for the account; the journey then leads on by itself. */
export function AccountCreationLoader() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'account-creation-loader' })
  const navigation = useKuvoNavigation()
  const { withPasswordStep, createUserAndStartPolling } = useAccountCreationContext()
  const { password } = useNationalIdLoginContext()
  const styles = useStyles()
  useBackHandlerRemover()

  // An effect event uses the functions of the latest render without being a dependency, so a new
  // createUserAndStartPolling alone doesn't send another request.
  const createUser = useEffectEvent(() => {
    createUserAndStartPolling().catch((error) => {
      void AuthModuleUtils.logException(error, 'Sign-up: creating the user')
      navigation.goBack()
    })
  })
  // With a password step and an empty password the first run does nothing; when the password
  // arrives, the effect runs again and asks. Effects may run twice, so this relies on the guard by
  // journey ID in useCreateUser.
  useEffect(() => {
    // A new password may arrive a moment after this screen.
    if (password || !withPasswordStep) createUser()
  }, [password, withPasswordStep])

  return (
    <AuthLayoutStyles.Container>
      <AuthLayoutStyles.SafeArea />
      <AuthLayoutStyles.Wrapper>
        <View style={styles.content}>
          <Logo.Gif size="lg" />
          <Text.Display role="heading" intensity="strong" align="center" style={styles.title}>
            {t('title')}
          </Text.Display>
          <Text.Body variant="large" intensity="weak" align="center">
            {t('subtitle')}
          </Text.Body>
        </View>
        <InfoCard iconName={IconName.Users} title={t('info-card.title')} description={t('info-card.description')} />
      </AuthLayoutStyles.Wrapper>
    </AuthLayoutStyles.Container>
  )
}

const useStyles = makeStyles((theme) => ({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: theme.Spacing16 },
  title: { marginTop: theme.Spacing16 },
}))
