/*
 * Lays out a full screen scanner: the camera's ground at the back, and over it a close button, an
 * optional notice, a subtitle and the place for the code. The reading itself is left to Reader,
 * whose two parts both get the same props, since the native one reads in Ground and the web one in
 * Place. Results go straight to the caller's onRead, with no state kept here.
 */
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
import { Reader, type ReaderProps } from './Reader'

interface CodeScannerProps extends ReaderProps {
  /** Which code belongs there. */
  subtitle: string
  /**
   * Called by the close button only. A camera that fails reports through onCameraFailure instead.
   */
  onClose: () => void
  /** What was wrong with the last code, over the camera. */
  notice?: ReactNode
}

/** The whole screen of a camera that reads QR codes. A camera reports a code again and again: count each once. */
export function CodeScanner({ subtitle, onClose, notice, ...reader }: CodeScannerProps) {
  const { t } = useTranslation('code-scanner')
  return (
    <CameraFocusGuard>
      <View {...hiddenInRecording} style={styles.wrapper}>
        <StatusBar style="light" />
        <Reader.Ground {...reader} />
        <SafeAreaView edges={['top']} style={styles.overlay}>
          <View style={[styles.header, styles.above]}>
            <Touchable aria-label={t('close')} onPress={onClose} style={styles.close}>
              <Icon name="close" size={24} color="contrast" />
            </Touchable>
          </View>
          {notice && <View style={[styles.notice, styles.above]}>{notice}</View>}
          <View style={styles.content}>
            <Text.Body variant="large" color="contrast" align="center" style={styles.above}>
              {subtitle}
            </Text.Body>
            <Reader.Place {...reader} />
          </View>
        </SafeAreaView>
      </View>
    </CameraFocusGuard>
  )
}

/**
 * Used as the header's height and again as padding below the content, so that the content is
 * centred on the whole area and not on what the header leaves. With 800 points inside the safe
 * area and no notice, the content has 64 to 736, and its middle is at 400.
 */
const HEADER = 64

/**
 * The wrapper's hidden overflow cuts off the shade, which Reader's native Place draws far beyond
 * the screen. Anything that should stay bright over the camera needs the style named above, as the
 * header, the notice and the subtitle have.
 */
const styles = StyleSheet.create({
  wrapper: { flex: 1, overflow: 'hidden', backgroundColor: colors.neutral[950] },
  overlay: { flex: 1 },
  header: { height: HEADER, justifyContent: 'center', paddingHorizontal: spacing[3] },
  // The code's place throws its shade over all that isn't.
  above: { zIndex: 1 },
  close: { width: size[48], height: size[48], alignItems: 'center', justifyContent: 'center' },
  notice: { paddingHorizontal: spacing[4] },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[10],
    paddingHorizontal: spacing[6],
    paddingBottom: HEADER,
  },
})
