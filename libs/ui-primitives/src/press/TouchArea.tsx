import { StyleSheet, View } from 'react-native'

/**
 * First child of a pressable that is drawn smaller than a fingertip: the same middle, at least 44 × 44.
 * (`hitSlop` does nothing in a browser.) The pressable must not clip its children.
 */
export function TouchArea() {
  return <View collapsable={false} style={styles.area} />
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: 44,
    minHeight: 44,
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
})
