/*
 * Lays out a bottom sheet with scrolling content and a button that stays below it. The caller
 * opens the sheet through `ref`, and both the sheet's own closing and the button lead to the same
 * `onClose`. The button doesn't touch `ref` itself, so a press leaves the sheet open unless
 * `onClose` dismisses it.
 */
import { type BottomSheetModal, BottomSheetScrollView } from '@gorhom/bottom-sheet'
import { BottomSheetModalComponent, Button } from '@kuvo/ui-kit'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode, RefObject } from 'react'
import { View } from 'react-native'

interface InfoBottomSheetProps {
  /** Opens with `present` and closes with `dismiss`. */
  ref: RefObject<BottomSheetModal | null>
  children?: ReactNode
  buttonLabel: string
  /** Must dismiss the sheet. */
  onClose: () => void
  snapPoints?: string[]
}

/**
 * Stands outside the component so that each render passes on the same array; a literal as the
 * default would be a new one each time.
 */
const standardHeight = ['60%']

/** An explanation with one button to leave it. */
export function InfoBottomSheet({
  ref,
  children,
  buttonLabel,
  onClose,
  snapPoints = standardHeight,
}: InfoBottomSheetProps) {
  const styles = useStyles()
  return (
    <BottomSheetModalComponent
      ref={ref}
      snapPoints={snapPoints}
      showBackdrop
      dismissible
      fullScreen={false}
      hideHeader
      stackBehavior="push"
      onClose={onClose}
    >
      <BottomSheetScrollView {...scrollByKeyboard} style={styles.content} contentContainerStyle={styles.text}>
        {children}
      </BottomSheetScrollView>
      <View style={styles.footer}>
        <Button.Primary isFullWidth onPress={() => onClose()}>
          {buttonLabel}
        </Button.Primary>
      </View>
    </BottomSheetModalComponent>
  )
}

/**
 * The content takes the room that the footer leaves, so a long text scrolls and doesn't push the
 * button out.
 */
const useStyles = makeStyles((theme) => ({
  content: { flex: 1 },
  text: { paddingVertical: theme.Spacing16, gap: theme.Spacing12 },
  footer: { paddingTop: theme.Spacing16 },
}))
