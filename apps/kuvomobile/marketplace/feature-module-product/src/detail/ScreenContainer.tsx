import { NAVBAR_TOTAL_MARGIN } from '@kuvo/ui-components'
import { MorningWall } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { SafeAreaView as Insets } from 'react-native-safe-area-context'

interface ScreenContainerProps {
  /** Keeps clear of the floating tab bar. */
  withBottomPadding?: boolean
  children: ReactNode
}

export function ScreenContainer({ withBottomPadding = false, children }: ScreenContainerProps) {
  const styles = useStyles()
  return <View style={[styles.page, withBottomPadding && styles.aboveTabs]}>{children}</View>
}

export const SafeAreaView = ({ children }: { children: ReactNode }) => (
  <Insets edges={['top', 'left', 'right']} style={{ flex: 1 }}>
    {children}
  </Insets>
)

/** A whole-screen state, on the wall. */
export const StateContainer = ({ children }: { children: ReactNode }) => (
  <ScreenContainer>
    <MorningWall />
    <SafeAreaView>{children}</SafeAreaView>
  </ScreenContainer>
)

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  aboveTabs: { paddingBottom: NAVBAR_TOTAL_MARGIN },
}))
