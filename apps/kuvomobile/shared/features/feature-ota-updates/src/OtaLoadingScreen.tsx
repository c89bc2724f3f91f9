/*
 * Shows a full-screen page with a wall, a loader and a translated title and message; it takes no
 * props and offers nothing to press.
 */
import { MorningWall, SunriseLoader } from '@kuvo/ui-icons'
import { Text } from '@kuvo/ui-kit'
import { makeStyles, surface } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'

/** Covers the app while a blocking update is on its way. */
export function OtaLoadingScreen() {
  // The prefix is put before each key, so 'title' is looked up as 'ota-update.loading.title'.
  const { t } = useTranslation('feature-module-auth', { keyPrefix: 'ota-update.loading' })
  const styles = useStyles()
  return (
    <View style={styles.page}>
      <MorningWall />
      <SunriseLoader size={96} />
      <View style={styles.texts} accessibilityLiveRegion="polite">
        <Text.Title variant="section" align="center" accessibilityRole="header">
          {t('title')}
        </Text.Title>
        <Text.Body align="center" intensity="weak">
          {t('message')}
        </Text.Body>
      </View>
    </View>
  )
}

/**
 * The page fills the parent it is rendered in, not the window, so that parent must span the whole
 * app.
 */
const useStyles = makeStyles((theme) => ({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing24,
    padding: theme.Spacing24,
    backgroundColor: surface.canvas,
  },
  texts: { gap: theme.Spacing4 },
}))
