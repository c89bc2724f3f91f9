/*
 * Draws a round white button, a disc within a ring, which shrinks a little while pressed and fades
 * when disabled.
 */
import { Pressable, StyleSheet, View } from 'react-native'

interface TakePhotoButtonProps {
  onPress: () => void
  disabledButton?: boolean
  accessibilityLabel?: string
}

const WHITE = '#FFFFFF'

/** The shutter, in the middle of its row. */
export const TakePhotoButton = ({ onPress, disabledButton = false, accessibilityLabel }: TakePhotoButtonProps) => (
  <View style={styles.row}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      disabled={disabledButton}
      onPress={onPress}
      style={({ pressed }) => [styles.ring, pressed && styles.pressed, disabledButton && styles.disabled]}
    >
      <View style={styles.disc} />
    </Pressable>
  </View>
)

/**
 * The ring's 72 less 4 of border and 6 of padding on each side leaves 52 for the disc, so its
 * radius of 26 makes it a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  ring: { width: 72, height: 72, padding: 6, borderWidth: 4, borderColor: WHITE, borderRadius: 36 },
  disc: { flex: 1, borderRadius: 26, backgroundColor: WHITE },
  pressed: { transform: [{ scale: 0.94 }] },
  disabled: { opacity: 0.3 },
})
