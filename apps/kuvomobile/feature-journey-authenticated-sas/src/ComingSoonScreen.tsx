import { EmptyState, Page } from '@kuvo/ui-components'
import { SceneWindow } from '@kuvo/ui-icons'
import { useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'

/** In the place of a feature that isn't there yet, under its own route: says what it will be. */
export function ComingSoonScreen() {
  const { name } = useKuvoRoute()
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'comingSoon' })
  return (
    <Page title={t(`${name}.title`)}>
      <View style={styles.body}>
        <EmptyState title={t('title')} description={t(`${name}.description`)} Scene={SceneWindow} />
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({ body: { flex: 1, paddingHorizontal: 24, paddingBottom: 86 } })
