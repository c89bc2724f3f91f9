/*
 * Scrolls a greeting and the client's credit, and lays a compact credit header over them once the
 * page has moved far enough. The scroll handler writes `isScrolled` and the header reads it. The
 * header stands outside the ScrollView, which is what keeps it in place while the content moves.
 */
import { LendingModuleComponents } from '@kuvo/feature-module-lending'
import { useHideSplashScreen } from '@kuvo/shared-hooks'
import { useAuth } from '@kuvo/shared-state'
import { NavbarBottomPadding, Touchable } from '@kuvo/ui-components'
import { MorningWall } from '@kuvo/ui-icons'
import { Avatar, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { getGreeting } from '@kuvo/util-dates'
import { FeatureProfileRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HomeBody } from './HomeBody'

/** By then the large amount has left the screen. */
const AMOUNT_GONE = 180

export function HomeScreen() {
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'home' })
  const { firstName, fullName } = useAuth()
  const navigation = useKuvoNavigation()
  const openProfile = () => navigation.navigate(FeatureProfileRoutes.FEATURE_MODULE_PROFILE_MAIN)
  const styles = useStyles()
  // The inset is added to the body's padding and not to the page, so the wall behind can still
  // reach under the status bar. An inset of 47 gives a padding of 63.
  const insets = useSafeAreaInsets()
  // The comparison is strict: at an offset of 180 the header is still away, at 181 it is there.
  // Scroll events that leave the answer as it was set the same boolean again, which changes
  // nothing on the screen.
  const [isScrolled, setIsScrolled] = useState(false)
  useHideSplashScreen()
  return (
    <View style={styles.page}>
      <ScrollView
        contentContainerStyle={styles.content}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > AMOUNT_GONE)}
      >
        <MorningWall />
        <View style={[styles.body, { paddingTop: insets.top + 16 }]}>
          <View style={styles.greeting}>
            <Touchable aria-label={t('profile')} onPress={openProfile}>
              <Avatar.Initials name={fullName ?? firstName} size="md" color="neutral" />
            </Touchable>
            <Text.Title role="heading">{[getGreeting(), firstName].filter(Boolean).join(', ')}</Text.Title>
          </View>
          <HomeBody />
        </View>
        <NavbarBottomPadding />
      </ScrollView>
      <View style={styles.header}>{isScrolled && <LendingModuleComponents.MiniCupoHeader isScrolled />}</View>
    </View>
  )
}

/**
 * `flexGrow` lets short content fill the screen and longer content still scroll. The header's
 * place has no height of its own, so it covers nothing while it is empty.
 */
const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { flexGrow: 1 },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  body: { flexGrow: 1, gap: theme.Spacing24, paddingHorizontal: theme.Spacing24 },
  greeting: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
}))
