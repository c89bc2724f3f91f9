import { WallPage } from '@kuvo/shared-feature-lending'
import { NavButton } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { DocumentsRoutesNavigator, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Header } from './Header'
import { PageTitle } from './parts'

const entries = [
  ['statements', 'receipt', DocumentsRoutesNavigator.FEATURE_MODULE_DOCUMENTS_MONTHLY_STATEMENTS],
  ['certificates', 'seal-check', DocumentsRoutesNavigator.FEATURE_MODULE_DOCUMENTS_GOOD_STANDING_CERTIFICATES],
] as const

export function DocumentsScreen() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'documents' })
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  return (
    <WallPage>
      <Header onBack={navigation.goBack} />
      <View style={styles.content}>
        <PageTitle>{t('title')}</PageTitle>
        <View style={styles.entries}>
          {entries.map(([name, icon, route]) => (
            <NavButton key={name} title={t(name)} icon={icon} onPress={() => navigation.navigate(route)} />
          ))}
        </View>
      </View>
    </WallPage>
  )
}

const useStyles = makeStyles((theme) => ({
  content: { gap: theme.Spacing24, padding: theme.Spacing16 },
  entries: { gap: theme.Spacing12 },
}))
