import { EmptyState, NavigationHeader } from '@kuvo/ui-components'
import { SceneWindow } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

/** In the place of a feature that isn't there yet, under its own route: says what it will be. */
export function ComingSoonScreen() {
  const { name, params } = useKuvoRoute<{ onBack?: () => void } | undefined>()
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'comingSoon' })
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  // The first screen of a tab is left by the other tabs.
  const isFirst = navigation.getState().index === 0
  const back = params?.onBack ?? (isFirst ? undefined : navigation.goBack)
  return (
    <SafeAreaView style={styles.page}>
      <NavigationHeader title={t(`${name}.title`)} handleBack={back} />
      <View style={styles.body}>
        <EmptyState title={t('title')} description={t(`${name}.description`)} Scene={SceneWindow} />
      </View>
    </SafeAreaView>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  body: { flex: 1, paddingHorizontal: theme.Spacing24, paddingBottom: 86 },
}))
