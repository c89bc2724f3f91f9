/*
 * Shows an avatar that opens the profile, with a hat on it around Christmas, and a greeting beside
 * it. It reads the session and no credit data, which is why LoadingState can show it as it is,
 * before OptimalHome takes over.
 */
import { useAuth } from '@kuvo/shared-state'
import { Touchable } from '@kuvo/ui-components'
import { Avatar, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { getGreeting } from '@kuvo/util-dates'
import { FeatureProfileRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { Image } from 'expo-image'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Xmas } from '../config/assets'
import { isChristmas } from './isChristmas'

/** Who is here, and the way to what they allow and want to know. */
export function GreetingUser() {
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'home' })
  // Either name may be missing. The initials fall back from the full name to the first, and the
  // heading drops an absent first name together with its comma.
  const { firstName, fullName } = useAuth()
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <Touchable
        aria-label={t('profile')}
        onPress={() => navigation.navigate(FeatureProfileRoutes.FEATURE_MODULE_PROFILE_MAIN)}
      >
        <Avatar.Initials name={fullName ?? firstName} size="md" color="neutral" />
        {isChristmas() && <Image alt="" source={Xmas.XmasHat} style={placer.hat} />}
      </Touchable>
      <Text.Title role="heading" style={styles.text}>
        {[getGreeting(), firstName].filter(Boolean).join(', ')}
      </Text.Title>
    </View>
  )
}

/**
 * The negative offsets put the hat past the avatar's top left corner. It takes no pointer events,
 * so it can't catch a press meant for the avatar.
 */
const placer = StyleSheet.create({
  hat: { position: 'absolute', top: -12, left: -9, width: 27, height: 24, pointerEvents: 'none' },
})

/**
 * The text takes the width that the avatar leaves, so a long name wraps inside the row.
 */
const useStyles = makeStyles((theme) => ({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  text: { flex: 1 },
}))
