import { NAVBAR_TOTAL_MARGIN } from '@kuvo/ui-components'
import { spacing } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { QrCameraPermissionSheet } from '../sheets/QrCameraPermissionSheet'
import { QrErrorSheet } from '../sheets/QrErrorSheet'
import { QrScannerOnboarding } from '../sheets/QrScannerOnboarding'
import { QrFloatingButton } from './QrFloatingButton'
import { QrFloatingButtonTooltip, TOOLTIP_WIDTH } from './QrFloatingButtonTooltip'
import { useQrPayment } from './useQrPayment'
import { useQrScannerOnboarding } from './useQrScannerOnboarding'
import { useQrScannerTooltip } from './useQrScannerTooltip'

/** Lies over a home: the way to pay in a shop by its code. */
export function QrScannerEntry() {
  const { t } = useTranslation('feature-module-in-store-qr-payment', { keyPrefix: 'stages' })
  const { isTooltipVisible, dismissTooltip } = useQrScannerTooltip()
  const { hasSeenOnboarding, isLoaded, markOnboardingComplete } = useQrScannerOnboarding()
  const { stage, explain, scan, openSettings, leave } = useQrPayment()
  if (!isLoaded) return null

  function press() {
    // Who has found the button needs no hint.
    if (isTooltipVisible) void dismissTooltip()
    if (hasSeenOnboarding) void scan()
    else explain()
  }
  function start() {
    void markOnboardingComplete()
    void scan()
  }

  const isSubmitting = stage === 'submission'
  return (
    <>
      <ButtonArea>
        {isTooltipVisible && <QrFloatingButtonTooltip onClose={() => void dismissTooltip()} />}
        <QrFloatingButton disabled={isSubmitting} onPress={press} />
      </ButtonArea>
      {stage === 'explanation' && <QrScannerOnboarding onComplete={start} onClose={leave} />}
      {stage === 'permission' && <QrCameraPermissionSheet onActivate={openSettings} onClose={leave} />}
      {stage && !beforeScan.includes(stage) && (
        <QrErrorSheet
          content={{ title: t(`${stage}.title`), description: t(`${stage}.description`) }}
          errorType={stage}
          isLoading={isSubmitting}
          onRetry={() => void scan()}
          onClose={leave}
        />
      )}
    </>
  )
}

const beforeScan = ['explanation', 'permission', 'settings']

const ButtonArea = (props: ViewProps) => <View {...props} style={styles.area} />

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    // Phones with buttons of their own lift the tabs' bar.
    bottom: Math.max(110, NAVBAR_TOTAL_MARGIN),
    right: spacing[4],
    width: TOOLTIP_WIDTH,
    alignItems: 'flex-end',
    zIndex: 10,
    // Beside the button lies the home.
    pointerEvents: 'box-none',
  },
})
