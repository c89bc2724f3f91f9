import { type AppDispatch, doLogOut } from '@kuvo/feature-module-auth'
import { useHideSplashScreen } from '@kuvo/shared-hooks'
import { useAuth } from '@kuvo/shared-state'
import { NavbarBottomPadding } from '@kuvo/ui-components'
import { MorningWall } from '@kuvo/ui-icons'
import { Avatar, Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { getGreeting } from '@kuvo/util-dates'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { HomeBody } from './HomeBody'

export function HomeScreen() {
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'home' })
  const { firstName, fullName } = useAuth()
  const dispatch = useDispatch<AppDispatch>()
  const styles = useStyles()
  const insets = useSafeAreaInsets()
  useHideSplashScreen()
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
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
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { flexGrow: 1 },
  body: { flexGrow: 1, gap: theme.Spacing24, paddingHorizontal: theme.Spacing24 },
  greeting: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
}))
