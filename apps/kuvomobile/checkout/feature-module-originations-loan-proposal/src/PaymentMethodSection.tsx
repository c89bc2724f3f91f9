import { Text } from '@kuvo/ui-kit'
import { borderRadius, colors, spacing } from '@kuvo/ui-theme'
import { Pressable, StyleSheet, View } from 'react-native'

interface SectionProps {
  label: string
  value: string
  actionLabel: string
  showAction?: boolean
  onAction: () => void
}

/** With what somebody pays, and the way to change it. */
export function PaymentMethodSection({ label, value, actionLabel, showAction = true, onAction }: SectionProps) {
  return (
    <View style={styles.section}>
      <Text.Body intensity="600">{label}</Text.Body>
      <View style={styles.card}>
        <Text.Body variant="large" style={styles.value}>
          {value}
        </Text.Body>
        {showAction && (
          <Pressable role="button" hitSlop={8} onPress={onAction} style={({ pressed }) => pressed && styles.pressed}>
            <Text.Interactive color="kuvo" intensity="700">
              {actionLabel}
            </Text.Interactive>
          </Pressable>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: spacing[2] },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: spacing[4],
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.xl,
  },
  value: { flex: 1 },
  pressed: { opacity: 0.5 },
})
