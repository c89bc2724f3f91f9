import { EmptyState, NavigationHeader } from '@kuvo/ui-components'
import { SceneWindow } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoRoute, useWayBack } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

/** In the place of a feature that isn't there yet, under its own route: says what it will be. */
export function ComingSoonScreen() {
  const { name, params } = useKuvoRoute<{ onBack?: () => void } | undefined>()
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'comingSoon' })
  const wayBack = useWayBack()
  const styles = useStyles()
  return (
    <SafeAreaView style={styles.page}>
      <NavigationHeader title={t(`${name}.title`)} handleBack={params?.onBack ?? wayBack ?? undefined} />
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
