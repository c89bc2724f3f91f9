import { hiddenInRecording } from '@kuvo/data-access-session-monitor'
import { Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { colors, size, spacing } from '@kuvo/ui-theme'
import { CameraFocusGuard } from '@kuvo/util-camera'
import { StatusBar } from 'expo-status-bar'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useQrScannerContext } from './QrScannerProvider'

interface ScannerFrameProps {
  /** Fills the screen behind the rest. */
  camera?: ReactNode
  /** Where the code goes. */
  children: ReactNode
}

export function ScannerFrame({ camera, children }: ScannerFrameProps) {
  const { t } = useTranslation('feature-module-in-store-qr-payment', { keyPrefix: 'camera' })
  const { handleGoBack } = useQrScannerContext()
  return (
    <CameraFocusGuard>
      <View {...hiddenInRecording} style={styles.wrapper}>
        <StatusBar style="light" />
        {camera}
        <SafeAreaView edges={['top']} style={styles.overlay}>
          <View style={[styles.header, styles.above]}>
            <Touchable aria-label={t('close')} onPress={handleGoBack} style={styles.close}>
              <Icon name="close" size={24} color="contrast" />
            </Touchable>
          </View>
          <View style={styles.content}>
            <Text.Body variant="large" color="contrast" align="center" style={styles.above}>
              {t('subtitle')}
            </Text.Body>
            {children}
          </View>
        </SafeAreaView>
      </View>
    </CameraFocusGuard>
  )
}

const HEADER = 64

const styles = StyleSheet.create({
  wrapper: { flex: 1, overflow: 'hidden', backgroundColor: colors.neutral[950] },
  overlay: { flex: 1 },
  header: { height: HEADER, justifyContent: 'center', paddingHorizontal: spacing[3] },
  // The code's place throws its shade over all that isn't.
  above: { zIndex: 1 },
  close: { width: size[48], height: size[48], alignItems: 'center', justifyContent: 'center' },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[10],
    paddingHorizontal: spacing[6],
    paddingBottom: HEADER,
  },
})
