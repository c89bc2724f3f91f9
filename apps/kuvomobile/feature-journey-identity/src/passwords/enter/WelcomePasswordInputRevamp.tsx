import { KeyboardLayout } from '@kuvo/ui-components'
import { Icon, IconName } from '@kuvo/ui-kit'
import { TouchArea } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { use } from 'react'
import { useTranslation } from 'react-i18next'
import { Pressable } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { StartFrame } from '../../start/StartFrame'
import { StartMessage } from '../../start/StartMessage'
import { PasswordEntry } from './PasswordEntry'
import { WaysIn } from './WaysIn'
import { useWelcomePasswordInputContext } from './WelcomePasswordInputContext'

/** The start screen’s sunrise goes on; the password stands where its buttons were. */
export function WelcomePasswordInputRevamp() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'welcome-password-input' })
  const { userName, entry, handleGoBack } = useWelcomePasswordInputContext()
  const top = use(SafeAreaInsetsContext)?.top ?? 0
  const styles = useStyles()
  const actions = (
    <>
      <PasswordEntry {...entry} />
      <WaysIn />
    </>
  )
  return (
    <KeyboardLayout style={styles.page}>
      <StartFrame actions={actions}>
        <StartMessage title={t('title', { userName })} subtitle={t('description')} />
      </StartFrame>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('actions.back')}
        onPress={handleGoBack}
        style={[styles.back, { top: top + 12 }]}
      >
        <TouchArea />
        <Icon name={IconName.Left} color="contrast" />
      </Pressable>
    </KeyboardLayout>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1 },
  back: { position: 'absolute', left: theme.Spacing24 },
}))
