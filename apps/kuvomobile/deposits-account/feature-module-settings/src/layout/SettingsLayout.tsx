import { AuthLayoutStyles, FormScroll, KeyboardRoom, WithDismissKeyboardView } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { useHeaderHeight } from '@react-navigation/elements'
import type { ReactNode } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** The room that a page leaves below its last button. */
const CONTAINER_BOTTOM_PADDING = 40

/** The frame of most settings screens, beneath the see-through header. What grows in it pushes the rest to its foot. */
export function SettingsLayout({ children }: { children: ReactNode }) {
  const styles = useStyles()
  const insets = useSafeAreaInsets()
  const header = useHeaderHeight()
  const paddingTop = Math.max(header, insets.top)
  return (
    <AuthLayoutStyles.ContainerNoPaddingBottom>
      <WithDismissKeyboardView style={styles.fill}>
        <KeyboardRoom less={CONTAINER_BOTTOM_PADDING} style={[styles.fill, { paddingTop }]}>
          <FormScroll style={[styles.container, { paddingBottom: Math.max(insets.bottom, CONTAINER_BOTTOM_PADDING) }]}>
            {children}
          </FormScroll>
        </KeyboardRoom>
      </WithDismissKeyboardView>
    </AuthLayoutStyles.ContainerNoPaddingBottom>
  )
}

const useStyles = makeStyles(({ spacing }) => ({
  fill: { flex: 1 },
  container: { flexGrow: 1, gap: spacing[16], paddingTop: spacing[16], paddingHorizontal: spacing[16] },
}))
