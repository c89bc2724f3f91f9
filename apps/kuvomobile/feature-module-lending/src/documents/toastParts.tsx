/*
 * Draws the inside of a toast: lines of inverted text, and below them an underlined label that
 * calls `removeToast`.
 */
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface ToastContentProps {
  /**
   * Each line is its own React key, so the lines of one toast have to differ from one another.
   */
  lines: string[]
  dismiss: string
  removeToast: () => void
}

/** Lines, and a link that takes them away. */
export function ToastContent({ lines, dismiss, removeToast }: ToastContentProps) {
  const styles = useStyles()
  return (
    <View style={styles.content}>
      {lines.map((line) => (
        <ToastLine key={line}>{line}</ToastLine>
      ))}
      <Typography
        role="button"
        variant="TitleSmDefault"
        color="ColorTextInvertDefault"
        onPress={removeToast}
        style={styles.dismiss}
      >
        {dismiss}
      </Typography>
    </View>
  )
}

const ToastLine = ({ children }: { children: ReactNode }) => (
  <Typography variant="TitleSmDefault" color="ColorTextInvertDefault">
    {children}
  </Typography>
)

/**
 * `alignSelf` moves only the link to the end of the row; the lines above keep their place.
 */
const useStyles = makeStyles((theme) => ({
  content: { flex: 1, gap: theme.Spacing4 },
  dismiss: { alignSelf: 'flex-end', textDecorationLine: 'underline' },
}))
