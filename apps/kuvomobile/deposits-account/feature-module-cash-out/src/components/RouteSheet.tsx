import type PlatformSheet from '@gorhom/bottom-sheet'
import { useSystemBack } from '@kuvo/shared-hooks'
import { BottomSheet, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { type ReactNode, useRef } from 'react'
import { StyleSheet, View } from 'react-native'

interface RouteSheetProps {
  title: string
  /** What follows once the sheet has gone; usually back to the step beneath. */
  onClosed?: () => void
  children: (close: () => void) => ReactNode
}

/** The whole screen of a route that lies over a step: gone with its sheet, however that is closed. */
export function RouteSheet({ title, onClosed, children }: RouteSheetProps) {
  const navigation = useKuvoNavigation()
  const sheet = useRef<PlatformSheet>(null)
  const styles = useStyles()
  const close = () => sheet.current?.close()
  useSystemBack(() => {
    close()
    return true
  })
  return (
    <View style={StyleSheet.absoluteFill}>
      <BottomSheet
        ref={sheet}
        dismissible
        showBackdrop
        enableDynamicSizing
        keyboardBehavior="interactive"
        keyboardBlurBehavior="restore"
        onClose={onClosed ?? navigation.goBack}
      >
        <View style={styles.content}>
          <Text.Title variant="section" role="heading">
            {title}
          </Text.Title>
          {children(close)}
        </View>
      </BottomSheet>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  content: { gap: spacing[4], paddingBottom: spacing[6] },
}))
