import { BreBLogo } from '@kuvo/deposits-ui-components'
import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { StatusBar } from 'expo-status-bar'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CashInModuleComponents } from '../../components/CashInModuleComponents'
import { Layout } from '../../layout/Layout'
import { Fragments } from './Fragments'
import { ShareQrProvider, useShareQrContext } from './ShareQrContext'

/** The code to show, and to send as a picture. */
export function ShareQr() {
  useBackHandlerRemover()
  return (
    <ShareQrProvider>
      {/* Under the background: a phone takes pictures only of what lies on the screen. */}
      <Fragments.ShareQrShot />
      <View style={StyleSheet.absoluteFill}>
        <CashInModuleComponents.GlassBackground tint="dark" blurIntensity={10}>
          <StatusBar style="light" />
          <Content />
        </CashInModuleComponents.GlassBackground>
      </View>
    </ShareQrProvider>
  )
}

function Content() {
  const { text, statuses, handleShare } = useShareQrContext()
  const navigation = useKuvoNavigation()
  const { bottom } = useSafeAreaInsets()
  const styles = useStyles()
  return (
    <>
      <Layout.Header
        isInverted
        title={<BreBLogo isInverted />}
        onBack={() => navigation.goBack()}
        onClose={useOpenSavings()}
      />
      <ScrollView contentContainerStyle={styles.body}>
        <Fragments.ShareQrDetail />
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: Math.max(bottom, 38) }]}>
        <Text.Body color="contrast" align="center" role={statuses.isFailed ? 'alert' : undefined}>
          {statuses.isFailed ? text.failed : text.description}
        </Text.Body>
        <Button.Secondary
          isFullWidth
          isLoading={statuses.isSharing}
          iconLeft={<Icon name={IconName.PaperPlaneTilt} color="interactive" size={24} />}
          onPress={handleShare}
        >
          {text.shareLabel}
        </Button.Secondary>
      </View>
    </>
  )
}

const useStyles = makeStyles(({ spacing }) => ({
  body: { flexGrow: 1, justifyContent: 'center', padding: spacing[24] },
  footer: { gap: spacing[16], paddingTop: spacing[8], paddingHorizontal: spacing[24] },
}))
