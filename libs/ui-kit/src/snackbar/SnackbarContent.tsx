import { elevation, makeStyles, useTheme } from '@kuvo/ui-theme'
import { memo } from 'react'
import { Pressable, View } from 'react-native'
import { Icon } from '../icon/Icon'
import { Loader } from '../loader/Loader'
import { Text } from '../text/Text'
import { TouchArea } from '../touch/TouchArea'
import type { SnackbarItem } from './snackbarManager'

interface SnackbarContentProps {
  item: SnackbarItem
  onDismiss: () => void
}

export const SnackbarContent = memo(function SnackbarContent({ item, onDismiss }: SnackbarContentProps) {
  const { uiKit } = useTheme()
  const styles = useStyles()
  const { description, actionLabel, onAction, dismissible = true, loading = false } = item

  function act() {
    onAction?.()
    onDismiss()
  }

  return (
    <View
      testID="snackbar-container"
      role="status"
      aria-live="polite"
      style={[styles.container, loading && styles.withLoader, dismissible && styles.withClose]}
    >
      {loading && <Loader size="xs" onDark />}
      <Text.Body testID="snackbar-description" intensity="300" numberOfLines={1} style={styles.description}>
        {description}
      </Text.Body>
      {actionLabel ? (
        <>
          <View style={styles.divider} />
          <Pressable
            testID="snackbar-action"
            accessibilityRole="button"
            accessibilityLabel={actionLabel}
            onPress={act}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <TouchArea height={24} />
            <Text.Interactive intensity="50">{actionLabel}</Text.Interactive>
          </Pressable>
        </>
      ) : null}
      {dismissible && (
        <>
          <View style={styles.divider} />
          <Pressable
            testID="snackbar-dismiss"
            accessibilityRole="button"
            accessibilityLabel="Dismiss snackbar"
            onPress={onDismiss}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <TouchArea width={24} height={24} />
            <Icon name="close" size={uiKit.size[16]} rawColor={uiKit.colors.neutral[50]} />
          </Pressable>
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
  description: { flex: 1 },
  divider: { width: 1, height: spacing[5], backgroundColor: colors.neutral[700] },
  button: {
    minWidth: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.sm,
    outlineColor: colors.neutral[50],
    outlineOffset: 4,
  },
  pressed: { opacity: 0.6 },
}))
