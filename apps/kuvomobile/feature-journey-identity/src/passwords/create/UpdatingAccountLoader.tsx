import { AuthModuleHooks, untilLoginCloses } from '@kuvo/feature-module-auth'
import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { AuthLayoutStyles, MessageScreen } from '@kuvo/ui-components'
import { Logo } from '@kuvo/ui-components-mobile'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useNationalIdLoginContext } from '../../login/NationalIdLoginContext'
import { useFinishLogin } from '../../login/useFinishLogin'

/** Saves the password that was created on the way in, and lets the person in. */
export function UpdatingAccountLoader() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'updating-account' })
  const { password, setPassword } = useNationalIdLoginContext()
  const { mutateAsync: savePassword } = AuthModuleHooks.useCreateUserPasswordMutation()
  const { enter } = useFinishLogin()
  const [hasFailed, setHasFailed] = useState(false)
  const hasStarted = useRef(false)
  const styles = useStyles()
  useBackHandlerRemover()

  const goOn = () => untilLoginCloses((during) => enter(during))

  async function update() {
    setHasFailed(false)
    try {
      await savePassword(password)
    } catch {
      setHasFailed(true)
      return
    }
    setPassword('')
    await goOn()
  }

  const start = useEffectEvent(() => {
    if (!hasStarted.current) void update()
    hasStarted.current = true
  })
  useEffect(() => start(), [])

  if (hasFailed) {
    return (
      <MessageScreen
        title={t('error.title')}
        description={t('error.description')}
        actions={
          <>
            <Button.Primary isFullWidth onPress={update}>
              {t('error.actions.try-again')}
            </Button.Primary>
            <Button.Ghost isFullWidth onPress={goOn}>
              {t('error.actions.skip')}
            </Button.Ghost>
          </>
        }
      />
    )
  }
  return (
    <AuthLayoutStyles.Container>
      <View style={styles.content} aria-live="polite">
        <Logo.Gif size="lg" />
        <Text.Display align="center" intensity="strong" style={styles.title}>
          {t('title')}
        </Text.Display>
      </View>
    </AuthLayoutStyles.Container>
  )
}

const useStyles = makeStyles((theme) => ({
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing16,
    paddingHorizontal: theme.Spacing24,
  },
  title: { marginTop: theme.Spacing16 },
}))
