import { MorningWall } from '@kuvo/ui-icons'
import { Button, Text } from '@kuvo/ui-kit'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { TopBar } from '../../components/TopBar'
import { useOnboarding } from './useOnboarding'

export function Onboarding() {
  const { t } = useTranslation('feature-module-bill-payments', { keyPrefix: 'screens.onboarding' })
  const { actions } = useOnboarding()
  const styles = useStyles()
  return (
    <View style={styles.page}>
      <MorningWall />
      <SafeAreaView style={styles.fill}>
        <TopBar onClose={actions.handleClose} />
        <ScrollView {...scrollByKeyboard} contentContainerStyle={styles.content}>
          <Image alt="" source={require('../../assets/onboarding-hero.png')} contentFit="contain" style={styles.hero} />
          <Text.Title variant="screen">{t('title')}</Text.Title>
          <Text.Body variant="large" intensity="600">
            {t('description')}
          </Text.Body>
        </ScrollView>
        <View style={styles.footer}>
          <Button.Primary isFullWidth onPress={actions.handleStart}>
            {t('start')}
          </Button.Primary>
        </View>
      </SafeAreaView>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  fill: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'center', gap: theme.Spacing12, padding: theme.Spacing24 },
  hero: { alignSelf: 'center', width: 240, height: 285, marginBottom: theme.Spacing12 },
  footer: { paddingHorizontal: theme.Spacing24, paddingVertical: theme.Spacing16 },
}))
