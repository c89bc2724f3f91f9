import { NAVBAR_TOTAL_MARGIN } from '@kuvo/ui-components'
import { Avatar, Button, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { useGeolocation } from '../../geolocation/useGeolocation'

export const LocationMessageLevel = { ERROR: 'ERROR', INACTIVE: 'INACTIVE', WARNING: 'WARNING' } as const
export type LocationMessageLevel = keyof typeof LocationMessageLevel

const levels = {
  ERROR: { message: 'location-error', avatar: { icon: 'near-me', colorScheme: 'danger' } },
  INACTIVE: { message: 'location-inactive', avatar: { icon: 'near-me', colorScheme: 'primary' } },
  WARNING: { message: 'location-warning', avatar: { icon: 'storefront', colorScheme: 'primary' } },
} as const

interface LocationMessageContentProps {
  levelMessage?: LocationMessageLevel
  actionOnClick?: () => void
}

/** Why there is no list of stores nearby, and what helps. */
export function LocationMessageContent({ levelMessage = 'INACTIVE', actionOnClick }: LocationMessageContentProps) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'physical-store-screen' })
  const styles = useStyles()
  const { requestAuth } = useGeolocation()
  const { message, avatar } = levels[levelMessage]
  async function act() {
    if (levelMessage === LocationMessageLevel.INACTIVE) await requestAuth()
    actionOnClick?.()
  }
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.words}>
        <Avatar variant="filled" size="lg" {...avatar} rounded={12} />
        <Typography role="heading" variant="HeadlineLgStrong" color="ColorTextBaseStrong" style={styles.title}>
          {t(`${message}.title`)}
        </Typography>
        <Typography variant="BodyMdDefault">{t(`${message}.subtitle`)}</Typography>
      </View>
      <Button onPress={() => void act()}>{t(`${message}.btn`)}</Button>
    </ScrollView>
  )
}

const useStyles = makeStyles((theme) => ({
  // Its button stands clear of the tab bar, also on a small phone.
  page: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: theme.Spacing24,
    padding: theme.Spacing24,
    paddingBottom: NAVBAR_TOTAL_MARGIN,
  },
  words: { gap: theme.Spacing8 },
  title: { marginTop: theme.Spacing16 },
}))
