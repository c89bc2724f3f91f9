import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'

/** Keeps its height, so that the results don't move when the chips arrive. */
export function ChipsFrame({ children }: { children?: ReactNode }) {
  const styles = useStyles()
  return (
    <View style={styles.frame}>
      {children && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {children}
        </ScrollView>
      )}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  frame: { flexGrow: 1, minHeight: 40 },
  // Room above for the count at the corner of the first button.
  row: { minHeight: 40, alignItems: 'center', gap: theme.Spacing12, paddingTop: 8, paddingHorizontal: 24 },
}))
