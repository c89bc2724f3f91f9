import { formatCurrency } from '@kuvo/currency-util-format'
import { SelectorList } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { spacing } from '@kuvo/ui-theme'
import { StyleSheet, View } from 'react-native'

interface PlanProps {
  label: string
  monthlyAmount: number
  onPress: () => void
}

/** One plan in a list: how many instalments, and how much each. */
export const PlanRow = ({ label, monthlyAmount, onPress }: PlanProps) => (
  <SelectorList.Item onPress={onPress} style={styles.row}>
    <View style={styles.info}>
      <Text.Body intensity="600">{label}</Text.Body>
      <Text.Title variant="body">{formatCurrency(monthlyAmount)}</Text.Title>
    </View>
    <Icon name="right" size={20} />
  </SelectorList.Item>
)

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between' },
  info: { gap: spacing[1] },
})
