import { ButtonSurface } from '@kuvo/ui-primitives'
import { elevation, makeStyles, useTheme } from '@kuvo/ui-theme'
import { memo } from 'react'
import { View } from 'react-native'
import { Icon } from '../icon/Icon'
import { Loader } from '../loader/Loader'
import { Text } from '../text/Text'
import { type SnackbarItem, snackbarManager } from './snackbarManager'

interface SnackbarContentProps {
  item: SnackbarItem
  onDismiss: () => void
}

export const SnackbarContent = memo(function SnackbarContent({ item, onDismiss }: SnackbarContentProps) {
  const { uiKit } = useTheme()
  const styles = useStyles()
  const { description, actionLabel, onAction, opens, dismissible = true, loading = false, mustBeSeen = false } = item

  function act() {
    onAction?.()
    if (opens) snackbarManager.open(opens)
    onDismiss()
  }

  return (
    <View
      testID="snackbar-container"
      role="status"
      aria-live="polite"
      style={[
        styles.container,
        loading && styles.withLoader,
        dismissible && styles.withClose,
        mustBeSeen && styles.high,
      ]}
    >
      {loading && <Loader size="xs" onDark />}
      <Text.Body
        testID="snackbar-description"
        intensity="300"
        numberOfLines={mustBeSeen ? undefined : 1}
        style={styles.description}
      >
        {description}
      </Text.Body>
      {actionLabel ? (
        <>
          <View style={styles.divider} />
          <ButtonSurface
            testID="snackbar-action"
            label={actionLabel}
            activeOpacity={0.6}
            onPress={act}
            style={styles.button}
          >
            <Text.Interactive intensity="50">{actionLabel}</Text.Interactive>
          </ButtonSurface>
        </>
      ) : null}
      {dismissible && (
        <>
          <View style={styles.divider} />
          <ButtonSurface
            testID="snackbar-dismiss"
            accessibilityLabel="Dismiss snackbar"
            activeOpacity={0.6}
            onPress={onDismiss}
            style={styles.button}
          >
            <Icon name="close" size={uiKit.size[16]} rawColor={uiKit.colors.neutral[50]} />
          </ButtonSurface>
        </>
      )}
    </View>
  )
})

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, spacing } }) => ({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    gap: spacing[3],
    paddingHorizontal: spacing[4],
    borderRadius: borderRadius.lg,
    backgroundColor: colors.neutral[900],
    boxShadow: elevation.raised,
  },
  withLoader: { paddingLeft: spacing[3] },
  withClose: { paddingRight: spacing[3] },
  // News that wait for their reader are read to the end.
  high: { paddingVertical: spacing[3] },
  description: { flex: 1 },
  divider: { width: 1, height: spacing[5], backgroundColor: colors.neutral[700] },
  button: {
    minWidth: 24,
    height: 24,
    borderRadius: borderRadius.sm,
    outlineColor: colors.neutral[50],
    outlineOffset: 4,
  },
}))
