import { useSheetAttention } from '@kuvo/ui-kit'
import { byTouchAlone, leaveByEscape, scrollByKeyboard, Veil } from '@kuvo/ui-primitives'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { type ComponentRef, type ReactNode, useRef } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface SheetProps {
  label?: string
  isCentred?: boolean
  /** For words that small phones can't show at once: they scroll. Else a drawing may reach out of the card. */
  isLong?: boolean
  /** A press beside the card, or a reader's and a keyboard's own way out. */
  onLeave: () => void
  children: ReactNode
}

/** A card over the screen beneath, which shows through. */
export function Sheet({ label, isCentred = false, isLong = false, onLeave, children }: SheetProps) {
  const styles = useStyles()
  const { bottom } = useSafeAreaInsets()
  const card = useRef<ComponentRef<typeof View>>(null)
  useSheetAttention(true, card)
  return (
    <View style={[styles.page, isCentred && styles.centred]}>
      <Pressable testID="scrim" {...byTouchAlone} aria-hidden onPress={onLeave} style={StyleSheet.absoluteFill}>
        <Veil />
      </Pressable>
      <View
        ref={card}
        role="dialog"
        tabIndex={-1}
        aria-modal
        aria-label={label}
        {...leaveByEscape(onLeave)}
        style={[styles.card, isLong && styles.long]}
      >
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
    outlineColor: 'transparent',
  },
  long: { flexShrink: 1 },
  // As high as its words, and no higher than the screen.
  scroller: { flexGrow: 0 },
  words: { gap: theme.Spacing16 },
}))
