import { Button, Image, Typography } from '@kuvo/ui-components-mobile-legacy'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { logo } from './pictures'

interface NonKuvoPlusOnboardingProps {
  translate: (key: string) => string
  action: () => void
}

export function NonKuvoPlusOnboarding({ translate, action }: NonKuvoPlusOnboardingProps) {
  const styles = useStyles()
  const insets = useSafeAreaInsets()
  return (
    <View style={[styles.page, { paddingTop: insets.top }]}>
      <ScrollView {...scrollByKeyboard} contentContainerStyle={styles.column}>
        <Image source={logo} contentFit="contain" style={styles.logo} />
        <Typography variant="HeadlineLgStrong" color="ColorTextInvertDefault" role="heading">
          {translate('non-kuvo-plus.title')}
        </Typography>
        <Typography variant="BodyMdDefault" color="ColorTextInvertDefault">
          {translate('non-kuvo-plus.description')}
        </Typography>
        <Typography variant="BodyMdDefault" color="ColorTextInvertDefault">
          {translate('non-kuvo-plus.description-2')}
        </Typography>
      </ScrollView>
      <View style={[styles.bottom, { paddingBottom: Math.max(insets.bottom, 38) }]}>
        <Button colorScheme="white" style={styles.button} onPress={action}>
          {translate('non-kuvo-plus.action')}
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
