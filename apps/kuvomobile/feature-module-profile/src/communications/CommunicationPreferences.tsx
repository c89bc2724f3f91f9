/*
 * Joins the preferences hook to the shared Choices layout for the credit profile, adding the
 * header, the heading and a card for each choice. The hook makes the rows, Choices maps them, and
 * Item draws one with its switch.
 */
import { Card, Toggle, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Header } from '../main/Header'
import { Choices } from './Choices'
import { type NotificationItem, useCommunicationPreferences } from './useCommunicationPreferences'

/** What the company tells a credit customer, and by which ways. */
export function CommunicationPreferences() {
  // No key prefix here, because useCommunicationPreferences puts `notifications.` before each key
  // itself; with a prefix as well, the keys would be doubled.
  const { t } = useTranslation('feature-module-profile')
  const preferences = useCommunicationPreferences(t)
  const styles = useStyles()
  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <Header title={t('notifications.tab-name')} />
      <Choices {...preferences} Item={Item}>
        <Typography variant="HeadlineMdDefault" color="ColorTextBaseStrong" role="heading">
          {t('notifications.title')}
        </Typography>
      </Choices>
    </SafeAreaView>
  )
}

/**
 * Takes out the two texts and hands the rest to the switch: its state, its handler, its label and
 * whether it is busy. The description is a live region because a failed change replaces it with an
 * error text, which a screen reader should then announce.
 */
function Item({ titleItem, description, ...toggle }: NotificationItem) {
  const styles = useStyles()
  return (
    <Card style={styles.card}>
      <View style={styles.texts}>
        <Typography variant="TitleMdDefault" color="ColorTextBaseStrong">
          {titleItem}
        </Typography>
        <Typography variant="BodySmDefault" color="ColorTextBaseDefault" accessibilityLiveRegion="polite">
          {description}
        </Typography>
      </View>
      <Toggle {...toggle} style={styles.toggle} />
    </Card>
  )
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  card: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing16, padding: theme.Spacing20 },
  texts: { flex: 1, gap: theme.Spacing4 },
  toggle: { alignSelf: 'center' },
}))
