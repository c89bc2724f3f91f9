import { type AppDispatch, doLogOut } from '@kuvo/feature-module-auth'
import { LendingModuleComponents } from '@kuvo/feature-module-lending'
import { useHideSplashScreen } from '@kuvo/shared-hooks'
import { useAuth } from '@kuvo/shared-state'
import { NavbarBottomPadding } from '@kuvo/ui-components'
import { MorningWall } from '@kuvo/ui-icons'
import { Avatar, Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { getGreeting } from '@kuvo/util-dates'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { HomeBody } from './HomeBody'

/** By then the large amount has left the screen. */
const AMOUNT_GONE = 180

export function HomeScreen() {
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'home' })
  const { firstName, fullName } = useAuth()
  const dispatch = useDispatch<AppDispatch>()
  const styles = useStyles()
  const insets = useSafeAreaInsets()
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
            <Avatar.Initials name={fullName ?? firstName} size="md" color="neutral" />
            <Text.Title role="heading">{[getGreeting(), firstName].filter(Boolean).join(', ')}</Text.Title>
          </View>
          <HomeBody />
          <Button.Ghost isFullWidth onPress={() => void dispatch(doLogOut({ isIntentional: true }))}>
            {t('logout')}
          </Button.Ghost>
        </View>
        <NavbarBottomPadding />
      </ScrollView>
      <View style={styles.header}>{isScrolled && <LendingModuleComponents.MiniCupoHeader isScrolled />}</View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { flexGrow: 1 },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  body: { flexGrow: 1, gap: theme.Spacing24, paddingHorizontal: theme.Spacing24 },
  greeting: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
}))
