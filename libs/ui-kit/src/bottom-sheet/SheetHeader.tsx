import { size, spacing } from '@kuvo/ui-theme'
import { StyleSheet, View } from 'react-native'
import { Button } from '../button/Button'
import { Icon } from '../icon/Icon'

interface SheetHeaderProps {
  onBack?: () => void
  onClose?: () => void
  testID: string
}

export function SheetHeader({ onBack, onClose, testID }: SheetHeaderProps) {
  if (!onBack && !onClose) return null
  return (
    <View testID={`${testID}-header`} style={styles.header}>
      {onBack ? (
        <Button.Secondary isSquare testID={`${testID}-back-button`} onPress={onBack}>
          <Icon name="left" color="interactive" intensity="700" />
        </Button.Secondary>
      ) : (
        <View style={styles.placeholder} />
      )}
      {onClose ? (
        <Button.Secondary isSquare testID={`${testID}-close-button`} onPress={onClose}>
          <Icon name="close" color="interactive" intensity="700" />
        </Button.Secondary>
      ) : (
        <View style={styles.placeholder} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: spacing[4] },
  placeholder: { width: size[48], height: size[48] },
})
