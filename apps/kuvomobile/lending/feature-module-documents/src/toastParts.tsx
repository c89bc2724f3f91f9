import { ToastsContext } from '@kuvo/ui-components'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { type ReactElement, type ReactNode, use, useId, useRef } from 'react'
import { View } from 'react-native'

/** One toast at a time. What is said about one try ends with the next: "it failed" never stands beside "it is done". */
export function useOnlyToast() {
  const { showToast, removeToast } = use(ToastsContext)
  const name = useId()
  const last = useRef(0)
  const hide = () => removeToast(`${name}${last.current}`)

  function show(content: (removeToast: () => void) => ReactElement) {
    hide()
    last.current += 1
    showToast({ id: `${name}${last.current}`, duration: 8000, message: content(hide) })
  }

  return { show, hide }
}

interface ToastContentProps {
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

const useStyles = makeStyles((theme) => ({
  content: { flex: 1, gap: theme.Spacing4 },
  dismiss: { alignSelf: 'flex-end', textDecorationLine: 'underline' },
}))
