import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import { Header } from '@kuvo/ui-components'
import { SceneDoor } from '@kuvo/ui-icons'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

/** The first look at a new account. */
export function Welcome() {
  const { t } = useTranslation('feature-module-account-information', { keyPrefix: 'welcome' })
  const navigation = useKuvoNavigation()
  const openSavings = useOpenSavings()
  const styles = useStyles()
  return (
    <SafeAreaView style={styles.page}>
      <Header onClose={navigation.goBack} />
      <View style={styles.picture}>
        <SceneDoor width="100%" height="100%" />
      </View>
      <Text.Title variant="screen" align="center">
        {t('title')}
      </Text.Title>
      <Text.Body align="center">{t('subtitle')}</Text.Body>
      <Button.Primary isFullWidth onPress={openSavings} style={styles.enter}>
        {t('actions.enter')}
      </Button.Primary>
    </SafeAreaView>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, gap: theme.Spacing12, padding: theme.Spacing24, backgroundColor: theme.ColorBackgroundBaseWeakest },
  picture: { flex: 1, maxHeight: 400 },
  enter: { marginTop: 'auto' },
}))
