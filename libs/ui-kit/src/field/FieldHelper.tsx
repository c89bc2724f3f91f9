import { spacing } from '@kuvo/ui-theme'
import { StyleSheet, View } from 'react-native'
import { Icon } from '../icon/Icon'
import { Text } from '../text/Text'
import type { FieldState } from './look'

const colorOf: Partial<Record<FieldState, 'danger' | 'success' | 'warning'>> = {
  error: 'danger',
  success: 'success',
  warning: 'warning',
}

/** Help or the fault's remedy, right under the field. Screen readers hear it when it changes. */
export function FieldHelper({ state, children }: { state: FieldState; children?: string | null }) {
  if (!children) return null
  const color = colorOf[state] ?? 'neutral'
  return (
    <View aria-live="polite" style={styles.row}>
      {state === 'error' && <Icon name="alert" size={16} color="danger" intensity="700" style={styles.icon} />}
      <Text.Body color={color} intensity={color === 'neutral' ? 'weak' : '700'}>
        {children}
      </Text.Body>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing[1], paddingHorizontal: spacing[1] },
  icon: { marginTop: 2 },
})
