/*
 * Puts the groups of the kit on one scrolling page inside the snackbar and modal providers. It
 * also owns the fixed sheet, which a button in `Motions` asks for through a callback.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { BottomSheet, BottomSheetInput, SnackbarProvider } from '@kuvo/ui-kit'
import { makeStyles, surface } from '@kuvo/ui-theme'
import { useState } from 'react'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { Buttons } from './Buttons'
import { Fields } from './Fields'
import { Marks } from './Marks'
import { Motions, SheetText } from './Motions'

export default function UiKitPage() {
  const styles = useStyles()
  const { height } = useWindowDimensions()
  // The sheet exists only while this is true. Going back and closing both set it to false, which
  // unmounts the sheet, so the next opening starts with a fresh input.
  const [hasSheet, setHasSheet] = useState(false)
  return (
    // As high as the window, so that sheets and messages have a screen to lie over.
    <View style={{ height }}>
      <SnackbarProvider>
        <BottomSheetModalProvider>
          <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
            <Motions onScreenSheet={() => setHasSheet(true)} />
            <Buttons />
            <Fields />
            <Marks />
          </ScrollView>
          {hasSheet && (
            <BottomSheet dismissible showBackdrop onBack={() => setHasSheet(false)} onClose={() => setHasSheet(false)}>
              <SheetText>
                <BottomSheetInput label="¿A qué número te llamamos?" placeholder="300 123 4567" inputMode="tel" />
              </SheetText>
            </BottomSheet>
          )}
        </BottomSheetModalProvider>
      </SnackbarProvider>
    </View>
  )
}

/**
 * `gap` separates the sections too, because the groups return fragments whose sections become
 * direct children of the scroll content.
 */
const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  screen: { backgroundColor: surface.canvas },
  page: { padding: spacing[6], gap: spacing[8] },
}))
