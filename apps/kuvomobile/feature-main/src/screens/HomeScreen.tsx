import { doLogOut } from '@kuvo/feature-module-auth'
import { useHideSplashScreen } from '@kuvo/shared-hooks'
import { AUTH_ACTIONS, useAuth } from '@kuvo/shared-state'
import { LogoKuvo, MorningWall, ScenePlant } from '@kuvo/ui-icons'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useAppDispatch } from '../useAppDispatch'

/** Stands where a journey's own home will be, and says so. */
export function HomeScreen() {
  const { t } = useTranslation('feature-main', { keyPrefix: 'home' })
  const { isGuest, firstName } = useAuth()
  const dispatch = useAppDispatch()
  const styles = useStyles()
  const insets = useSafeAreaInsets()
  useHideSplashScreen()

  const greeting = firstName ? t('greeting', { name: firstName }) : t('greetingUnnamed')
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <MorningWall />
      <View style={[styles.message, { paddingTop: insets.top + 24 }]}>
        <LogoKuvo height={28} />
        <View style={styles.scene}>
          <ScenePlant />
        </View>
        <Text.Title variant="screen">{isGuest ? t('greetingGuest') : greeting}</Text.Title>
        <Text.Body variant="large" intensity="600">
          {isGuest ? t('descriptionGuest') : t('description')}
        </Text.Body>
      </View>
      <View style={{ paddingBottom: insets.bottom + 38 }}>
        {isGuest ? (
          <Button.Primary isFullWidth onPress={() => dispatch(AUTH_ACTIONS.doLogin())}>
            {t('enter')}
          </Button.Primary>
        ) : (
          <Button.Secondary isFullWidth onPress={() => dispatch(doLogOut({ isIntentional: true }))}>
            {t('logout')}
          </Button.Secondary>
        )}
      </View>
    </ScrollView>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: 24 },
  message: { gap: 12 },
  scene: { alignItems: 'center', marginVertical: 32 },
}))
