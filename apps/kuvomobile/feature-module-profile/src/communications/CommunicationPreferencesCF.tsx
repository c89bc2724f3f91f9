/*
 * Joins the savers' variant of the preferences hook to the shared Choices layout, with the header
 * in its CF form and bordered cards drawn from the theme's colours. The choices and their
 * behaviour are the same as on the credit page; the texts and the look differ.
 */
import { Toggle } from '@kuvo/ui-components-mobile-legacy'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Header } from '../main/Header'
import { Choices } from './Choices'
import { type NotificationItem, useCommunicationPreferencesCF } from './useCommunicationPreferences'

/** The same for savers, in the look of their profile. */
export function CommunicationPreferencesCF() {
  // The prefix belongs here, because useCommunicationPreferencesCF passes keys on unchanged:
  // `offers.title` is read from `notifications.settings-cf.offers.title`. The text for a failed
  // change, `not-changed`, must exist under this prefix too.
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'notifications.settings-cf' })
  const preferences = useCommunicationPreferencesCF(t)
  const styles = useStyles()
  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <Header title={t('tab-name')} isCF />
      <Choices {...preferences} Item={Item}>
        <Text.Body>{t('title')}</Text.Body>
      </Choices>
    </SafeAreaView>
  )
}

/**
 * Whatever isn't a text goes straight to the switch, so a new switch property set in the hook
 * arrives here without a change to this component.
 */
function Item({ titleItem, description, ...toggle }: NotificationItem) {
  const styles = useStyles()
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <Text.Title variant="group">{titleItem}</Text.Title>
        <Text.Body accessibilityLiveRegion="polite">{description}</Text.Body>
      </View>
      <Toggle {...toggle} style={styles.toggle} />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.color.background.neutral.weak },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing16,
    padding: theme.Spacing20,
    borderWidth: 1,
    borderColor: theme.color.stroke.neutral.default,
    borderRadius: theme.BorderRadiusRound24,
    backgroundColor: theme.color.background.neutral.weakest,
  },
  texts: { flex: 1, gap: theme.Spacing4 },
  toggle: { alignSelf: 'center' },
}))
