/*
 * Shows a guest's profile as an empty state with the buttons to log in or register, and one entry
 * that leads to the purchases screen.
 */
import { EmptyState, NAVBAR_TOTAL_MARGIN, SimpleItem } from '@kuvo/ui-components'
import { MorningWall, SceneHouse } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureProfileRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { EnterButtons } from '../EnterButtons'

/** Without an account there is nothing of one's own yet, but the way to it. */
export function ProfileMain() {
  const { t } = useTranslation('feature-journey-guest', { keyPrefix: 'profile' })
  const styles = useStyles()
  // The top padding is added in the component because the inset depends on the device: an inset of
  // 47 gives 63.
  const insets = useSafeAreaInsets()
  const navigation = useKuvoNavigation()
  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingTop: insets.top + 16 }]}>
      <MorningWall />
      <EmptyState title={t('title')} description={t('description')} Scene={SceneHouse} action={<EnterButtons />} />
      <SimpleItem
        title={t('purchases')}
        onPress={() => navigation.navigate(FeatureProfileRoutes.FEATURE_MODULE_PURCHASES)}
      />
    </ScrollView>
  )
}

/**
 * `flexGrow` lets short content fill the page while longer content still scrolls. The bottom
 * padding keeps the last entry clear of the navigation bar.
 */
const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { flexGrow: 1, paddingHorizontal: theme.Spacing24, paddingBottom: NAVBAR_TOTAL_MARGIN },
}))
