import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { MorningWall } from '@kuvo/ui-icons'
import { makeStyles, surface } from '@kuvo/ui-theme'
import { StatusBar } from 'expo-status-bar'
import { type ReactNode, use } from 'react'
import { View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'

const SCREEN_EDGE = 38

/** A page that says how the verification stands. What lies behind it is over, so there is no way back. */
export function IdvGeneralFeedbackLayout({ children }: { children: ReactNode }) {
  const styles = useStyles()
  const { top, bottom } = use(SafeAreaInsetsContext) ?? { top: 0, bottom: 0 }
  useBackHandlerRemover()
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: Math.max(bottom, SCREEN_EDGE) }]}>
      <StatusBar style="dark" />
      <MorningWall />
      {children}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: theme.Spacing24,
    backgroundColor: surface.canvas,
  },
}))
