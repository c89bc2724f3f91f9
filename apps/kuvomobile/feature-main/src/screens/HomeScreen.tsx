import { doLogOut } from '@kuvo/feature-module-auth'
import { useHideSplashScreen } from '@kuvo/shared-hooks'
import { useAuth } from '@kuvo/shared-state'
import { LogoKuvo, MorningWall, ScenePlant } from '@kuvo/ui-icons'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { StatusBar } from 'expo-status-bar'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useJourney } from '../journeys/useJourney'
import { useAppDispatch } from '../useAppDispatch'

/** Stands where a journey's own home will be, and says so. */
export function HomeScreen() {
  const { t } = useTranslation('feature-main', { keyPrefix: 'home' })
  const current = useJourney()
  // While a logout takes the page away, it stays what it was.
  const [journey] = useState(current)
  const { firstName } = useAuth()
  const dispatch = useAppDispatch()
  const styles = useStyles()
  const insets = useSafeAreaInsets()
  useHideSplashScreen()

  const greeting = firstName ? t('greeting', { name: firstName }) : t('greetingUnnamed')
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <StatusBar style="dark" />
      <MorningWall />
      <View style={[styles.message, { paddingTop: insets.top + 24 }]}>
        <LogoKuvo width={102} />
        <View style={styles.scene}>
          <ScenePlant width={240} />
        </View>
        <Text.Title variant="screen">{greeting}</Text.Title>
        <Text.Body variant="large" intensity="600">
          {t(`${journey}.description`)}
        </Text.Body>
      </View>
      <View style={{ paddingBottom: Math.max(insets.bottom, 38) }}>
        <Button.Secondary isFullWidth onPress={() => dispatch(doLogOut({ isIntentional: true }))}>
          {t('logout')}
        </Button.Secondary>
      </View>
    </ScrollView>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { flexGrow: 1, justifyContent: 'space-between', gap: theme.Spacing24, paddingHorizontal: theme.Spacing24 },
  message: { gap: theme.Spacing12 },
  scene: { alignItems: 'center', marginVertical: theme.Spacing32 },
}))
