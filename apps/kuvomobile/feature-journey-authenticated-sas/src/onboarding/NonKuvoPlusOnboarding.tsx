import { Button, Image, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AuthenticatedAssets } from '../config/assets'

export function NonKuvoPlusOnboarding({ action }: { action: () => void }) {
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'onboarding.non-kuvo-plus' })
  const styles = useStyles()
  const insets = useSafeAreaInsets()
  return (
    <View style={[styles.page, { paddingTop: insets.top }]}>
      <ScrollView contentContainerStyle={styles.column}>
        <Image source={AuthenticatedAssets.OnboardLogo} contentFit="contain" style={styles.logo} />
        <Typography variant="HeadlineLgStrong" color="ColorTextInvertDefault" role="heading">
          {t('title')}
        </Typography>
        <Typography variant="BodyMdDefault" color="ColorTextInvertDefault">
          {t('description')}
        </Typography>
        <Typography variant="BodyMdDefault" color="ColorTextInvertDefault">
          {t('description-2')}
        </Typography>
      </ScrollView>
      <View style={[styles.bottom, { paddingBottom: Math.max(insets.bottom, 38) }]}>
        <Button colorScheme="white" style={styles.button} onPress={action}>
          {t('action')}
        </Button>
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundPrimaryDefault },
  column: { flexGrow: 1, justifyContent: 'center', gap: theme.Spacing16, padding: theme.Spacing24 },
  logo: { width: 106, height: 34, marginBottom: theme.Spacing24 },
  bottom: { paddingHorizontal: theme.Spacing24 },
  button: { width: '100%' },
}))
