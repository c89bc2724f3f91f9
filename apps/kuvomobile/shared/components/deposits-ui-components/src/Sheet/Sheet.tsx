import { byTouchAlone, scrollByKeyboard, Veil } from '@kuvo/ui-primitives'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface SheetProps {
  label?: string
  isCentred?: boolean
  /** For words that small phones can't show at once: they scroll. Else a drawing may reach out of the card. */
  isLong?: boolean
  /** A press beside the card. Keyboards and screen readers have the card's own button. */
  onLeave: () => void
  children: ReactNode
}

/** A card over the screen beneath, which shows through. */
export function Sheet({ label, isCentred = false, isLong = false, onLeave, children }: SheetProps) {
  const styles = useStyles()
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.page, isCentred && styles.centred]}>
      <Pressable testID="scrim" {...byTouchAlone} aria-hidden onPress={onLeave} style={StyleSheet.absoluteFill}>
        <Veil />
      </Pressable>
      <View role="dialog" aria-modal aria-label={label} style={[styles.card, isLong && styles.long]}>
        {isLong ? (
          <ScrollView {...scrollByKeyboard} style={styles.scroller} contentContainerStyle={styles.words}>
            {children}
          </ScrollView>
        ) : (
          children
        )}
      </View>
      <View style={{ height: bottom, pointerEvents: 'none' }} />
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  page: { flex: 1, justifyContent: 'flex-end', padding: theme.Spacing16 },
  centred: { justifyContent: 'center' },
  card: {
    gap: theme.Spacing16,
    padding: theme.Spacing24,
    borderRadius: borderRadius['2xl'],
    backgroundColor: colors.neutral[50],
    boxShadow: elevation.sheet,
  },
  long: { flexShrink: 1 },
  // As high as its words, and no higher than the screen.
  scroller: { flexGrow: 0 },
  words: { gap: theme.Spacing16 },
}))
