import { MorningWall } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

/** A page that brings its own header. */
export function WallPage({ children }: { children: ReactNode }) {
  const styles = useStyles()
  return (
    <View style={styles.page}>
      <MorningWall />
      <SafeAreaView edges={['top', 'bottom']} style={styles.content}>
        {children}
      </SafeAreaView>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { flex: 1 },
}))
