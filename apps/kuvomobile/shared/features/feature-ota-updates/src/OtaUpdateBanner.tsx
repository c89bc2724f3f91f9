/*
 * Draws a card that tells how an update stands. The caller owns the state and both actions; the
 * banner keeps no state and only picks one of two looks. While downloading it shows a loader and
 * text, otherwise an icon, text and two buttons that pass their presses straight to the caller.
 */
import { Button, Icon, Loader, Text } from '@kuvo/ui-kit'
import { elevation, makeStyles, useTheme } from '@kuvo/ui-theme'
import { LinearGradient } from 'expo-linear-gradient'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { GRADIENT_COLORS, GRADIENT_LOCATIONS } from './constants'
import type { BannerState } from './useOtaUpdates'

interface OtaUpdateBannerProps {
  /**
   * Whatever isn't 'downloading' is drawn as ready, buttons included, so a further state would
   * need its own branch.
   */
  state: BannerState
  onRestart: () => void
  /**
   * The banner doesn't hide itself when dismissed; it stays until the caller stops rendering it.
   */
  onDismiss: () => void
}

/** Floats over the top of the app. */
export function OtaUpdateBanner({ state, onRestart, onDismiss }: OtaUpdateBannerProps) {
  const { t } = useTranslation('feature-module-auth', { keyPrefix: 'ota-update.banner' })
  const { uiKit, Spacing8 } = useTheme()
  // The wrapper is positioned absolutely and has to clear the status bar itself: with an inset of
  // 47 it starts at 47 plus Spacing8.
  const { top } = useSafeAreaInsets()
  const styles = useStyles()
  // This one flag decides touch handling, icon, texts and buttons, so they can't contradict each
  // other.
  const isDownloading = state === 'downloading'

  return (
    // While there is nothing to press, what lies beneath can be touched.
    <View style={[styles.wrapper, { top: top + Spacing8 }]} pointerEvents={isDownloading ? 'none' : 'box-none'}>
      <View style={styles.card} accessibilityLiveRegion="polite">
        <View style={styles.topRow}>
          {isDownloading ? (
            <View style={[styles.iconBox, styles.busy]}>
              <Loader size="sm" color="neutral" intensity="50" />
            </View>
          ) : (
            <LinearGradient
              colors={GRADIENT_COLORS}
              locations={GRADIENT_LOCATIONS}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 1 }}
              style={styles.iconBox}
            >
              <Icon name="shooting-star" size={20} rawColor={uiKit.colors.neutral[700]} />
            </LinearGradient>
          )}
          <View style={styles.textBlock}>
            <Text.Title variant="body" color="system" intensity="50">
              {t(isDownloading ? 'downloading' : 'available')}
            </Text.Title>
            <Text.Body color="neutral" intensity="300">
              {t(isDownloading ? 'downloading-message' : 'available-message')}
            </Text.Body>
          </View>
        </View>
        {!isDownloading && (
          <View style={styles.actionsRow}>
            <View style={styles.buttonWrapper}>
              <Button.Ghost size="sm" isFullWidth onPress={onDismiss} accessibilityLabel={t('not-now')}>
                <Text.Interactive color="kuvo" intensity="300">
                  {t('not-now')}
                </Text.Interactive>
              </Button.Ghost>
            </View>
            <View style={styles.buttonWrapper}>
              <Button.Primary size="sm" isFullWidth onPress={onRestart}>
                {t('restart')}
              </Button.Primary>
            </View>
          </View>
        )}
      </View>
    </View>
  )
}

/**
 * Left and right without a width stretch the wrapper between its margins. Loader and gradient
 * share the 40 by 40 iconBox, so the text doesn't shift when the state changes; textBlock takes
 * the rest of the row, and the two buttonWrappers split theirs equally.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  wrapper: { position: 'absolute', left: theme.Spacing16, right: theme.Spacing16 },
  card: {
    gap: theme.Spacing16,
    padding: theme.Spacing16,
    borderRadius: borderRadius.xl,
    backgroundColor: colors.neutral[900],
    boxShadow: elevation.floating,
  },
  topRow: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  iconBox: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.md,
  },
  busy: { backgroundColor: colors.neutral[700] },
  textBlock: { flex: 1 },
  actionsRow: { flexDirection: 'row', gap: theme.Spacing8 },
  buttonWrapper: { flex: 1 },
}))
