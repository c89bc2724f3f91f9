/*
 * Shows a bottom sheet that explains in three steps how to pay by code, with a button to start and
 * a cross to leave. The hook ties both to their analytics events and to the shared sheet logic,
 * and the context passes the handlers to the content. The sheet has a fixed height, within which
 * the explanation scrolls while the start button stays in view. Nothing here records that the
 * explanation has been seen: that is left to the parent's callbacks.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import { ampli } from '@kuvo/data-access-analytics'
import { CloseButton, CustomBottomSheetModal } from '@kuvo/ui-components'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { borderRadius, spacing } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Image, StyleSheet, View } from 'react-native'
import { createRequiredContext } from '../createRequiredContext'
import { QrScannerOnboardingImage } from './QrScannerOnboardingImage'
import { ON_HOME, useQrSheet } from './useQrSheet'

export const QR_SCANNER_ONBOARDING_BOTTOM_SHEET_MODAL_ID = 'qrScannerOnboardingBottomSheetModal'

interface QrScannerOnboardingProps {
  /**
   * Called by the start button alone, after the sheet has been told to close.
   */
  onComplete: () => void
  /**
   * Called by the cross and by a sweep. Only the cross sends the close event as well.
   */
  onClose: () => void
}

function useQrScannerOnboardingSheet({ onComplete, onClose }: QrScannerOnboardingProps) {
  // Because of isAtOnce the sheet opens in the layout effect of its mount, where the permission
  // and error sheets wait until the app is idle.
  const { closeFor, ...sheet } = useQrSheet({
    id: QR_SCANNER_ONBOARDING_BOTTOM_SHEET_MODAL_ID,
    onOpen: () => ampli.viewQrScannerOnboarding(ON_HOME),
    onClose,
    isAtOnce: true,
  })
  return {
    ...sheet,
    onStartPress() {
      ampli.selectQrScannerOnboardingStart(ON_HOME)
      // The order matters: the event goes out, the sheet closes, and then the parent moves on to
      // whatever comes after the explanation.
      closeFor(onComplete)
    },
    onClosePress() {
      ampli.selectQrScannerOnboardingClose(ON_HOME)
      closeFor(onClose)
    },
  }
}

/**
 * Both the context and its reading hook come from one call. The name passed in is the component's
 * own, not that of the hook.
 */
const [QrScannerOnboardingContext, useQrScannerOnboardingContext] =
  createRequiredContext<ReturnType<typeof useQrScannerOnboardingSheet>>('QrScannerOnboarding')

const QrScannerOnboardingProvider = ({ children, ...props }: QrScannerOnboardingProps & { children: ReactNode }) => (
  <QrScannerOnboardingContext value={useQrScannerOnboardingSheet(props)}>{children}</QrScannerOnboardingContext>
)

/** Explains the payment by code before the first one. */
export const QrScannerOnboarding = (props: QrScannerOnboardingProps) => (
  <QrScannerOnboardingProvider {...props}>
    <Content />
  </QrScannerOnboardingProvider>
)

/**
 * Kept outside the component so that every render passes the same array. With dynamic sizing off,
 * this single entry fixes the sheet at 65% of the available height, however long the translated
 * texts are.
 */
const snapPoints = ['65%']

function Content() {
  const { t } = useTranslation('feature-module-in-store-qr-payment', { keyPrefix: 'onboarding' })
  // Must be read below the provider, which is why the content is a component of its own and not
  // part of QrScannerOnboarding.
  const { bottomSheetModalRef, onBottomSheetStateChange, onStartPress, onClosePress } = useQrScannerOnboardingContext()
  return (
    <CustomBottomSheetModal
      id={QR_SCANNER_ONBOARDING_BOTTOM_SHEET_MODAL_ID}
      ref={bottomSheetModalRef}
      onChange={onBottomSheetStateChange}
      enableDynamicSizing={false}
      snapPoints={snapPoints}
    >
      <View style={styles.container}>
        <BottomSheetScrollView {...scrollByKeyboard} showsVerticalScrollIndicator={false} style={styles.scrollContent}>
          <Text.Title variant="section" align="center" style={styles.title}>
            {t('title')}
          </Text.Title>
          <Image source={QrScannerOnboardingImage} accessible={false} style={styles.illustration} />
          <View style={styles.steps}>
            <StepRow icon={IconName.Storefront} text={t('ask')} />
            <StepRow icon={IconName.QrCode} text={t('scan')} />
            <StepRow icon={IconName.CreditCard} text={t('confirm')} />
          </View>
        </BottomSheetScrollView>
        <Button.Primary isFullWidth onPress={onStartPress}>
          {t('start')}
        </Button.Primary>
        <CloseButton accessibilityLabel={t('close')} onPress={onClosePress} style={styles.close} />
      </View>
    </CustomBottomSheetModal>
  )
}

/**
 * The text takes the width the icon leaves over, so a long translation wraps beside the icon
 * instead of running out of the row.
 */
const StepRow = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.step}>
    <Icon name={icon} color="interactive" />
    <Text.Body variant="large" style={styles.text}>
      {text}
    </Text.Body>
  </View>
)

/**
 * The container and the scroll view both use flex: 1, so the scroll view gets the height that the
 * button leaves. The cross is positioned absolutely and comes last in the container, which puts it
 * over the scrolling content without taking any room.
 */
const styles = StyleSheet.create({
  container: { flex: 1, gap: spacing[4], paddingTop: spacing[4] },
  scrollContent: { flex: 1 },
  close: { position: 'absolute', top: spacing[4], right: 0 },
  // Clear of the cross.
  title: { marginBottom: spacing[6], marginHorizontal: spacing[8] },
  illustration: { width: '100%', height: 196, marginBottom: spacing[6], borderRadius: borderRadius.xl },
  steps: { gap: spacing[6], marginBottom: spacing[8] },
  step: { flexDirection: 'row', alignItems: 'center', gap: spacing[4] },
  text: { flex: 1 },
})
