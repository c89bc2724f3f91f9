import { Checkbox } from '@kuvo/ui-kit'
import { elevation, KuvoV2Light } from '@kuvo/ui-theme'
import { StyleSheet, View } from 'react-native'
import { RowTexts } from '../ItemList/RowTexts'

interface CheckOptionProps {
  title?: string
  description?: string
  value: boolean
  /** The owner turns `value` round. */
  onPress: () => void
}

export function CheckOption({ title, description, value, onPress }: CheckOptionProps) {
  if (!title && !description) return null
  return (
    <View style={styles.row}>
      <RowTexts title={title} description={description} />
      <Checkbox accessibilityLabel={title || description} value={value} onValueChange={() => onPress()} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: KuvoV2Light.Spacing8,
    padding: KuvoV2Light.Spacing16,
    borderRadius: KuvoV2Light.Spacing12,
    backgroundColor: KuvoV2Light.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
})
