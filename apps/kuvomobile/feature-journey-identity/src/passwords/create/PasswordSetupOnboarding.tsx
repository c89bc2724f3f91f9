import { ampli } from '@kuvo/data-access-analytics'
import { NationalIdLoginRoutes } from '@kuvo/feature-module-auth'
import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { AuthLayoutStyles } from '@kuvo/ui-components'
import { SceneLock } from '@kuvo/ui-icons'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

const screenName = NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_PASSWORD_SETUP_ONBOARDING

/** Invites whoever has just logged in with a code to have a password for the next time. */
export function PasswordSetupOnboarding() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'password-setup-onboarding' })
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  // The code behind this screen was used.
  useBackHandlerRemover()

  function createPassword() {
    ampli.selectCreatePassword({ screenName })
    navigation.navigate(NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_CREATE_PASSWORD)
  }

  return (
    <AuthLayoutStyles.Container>
      <AuthLayoutStyles.SafeArea />
      <AuthLayoutStyles.Wrapper>
        <View style={styles.content}>
          <AuthLayoutStyles.ErrorImage Scene={SceneLock} />
          <Text.Display variant="large" intensity="strong" role="heading">
            {t('title')}
          </Text.Display>
          <Text.Body variant="large" intensity="weak">
            {t('subtitle')}
          </Text.Body>
        </View>
        <Button.Primary isFullWidth onPress={createPassword}>
          {t('actions.create-password')}
        </Button.Primary>
      </AuthLayoutStyles.Wrapper>
    </AuthLayoutStyles.Container>
  )
}

const useStyles = makeStyles((theme) => ({
  content: { flex: 1, justifyContent: 'center', gap: theme.Spacing16 },
}))
