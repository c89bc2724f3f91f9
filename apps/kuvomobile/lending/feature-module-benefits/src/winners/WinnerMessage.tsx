import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

/** `children` stand before the text. */
export function WinnerMessage({ text, children }: { text: string; children?: ReactNode }) {
  const styles = useStyles()
  return (
    <View style={styles.row}>
      {children}
      {/* Whoever listens to the page isn't interrupted by the next message. */}
      <Text.Body aria-live="off" variant="large" intensity="strong" align="center" style={styles.text}>
        {text}
      </Text.Body>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.Spacing12 },
  text: { flex: 1 },
}))
