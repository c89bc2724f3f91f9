import { makeStyles } from '@kuvo/ui-theme'
import { type ComponentProps, createContext, useContext } from 'react'
import { ScrollView, View } from 'react-native'

/** In a dialog that fills the screen the content takes all room between header and footer. */
export const FillsScreen = createContext(false)

type Box = ComponentProps<typeof View>

export function ModalHeader({ style, ...rest }: Box) {
  return <View {...rest} style={[useStyles().header, style]} />
}

/** Scrolls when the dialog is taller than the screen. */
export function ModalContent({ style, contentContainerStyle, ...rest }: ComponentProps<typeof ScrollView>) {
  const styles = useStyles()
  const fillsScreen = useContext(FillsScreen)
  return (
    <ScrollView
      alwaysBounceVertical={false}
      {...rest}
      style={[styles.content, fillsScreen && styles.filling, style]}
      contentContainerStyle={[styles.paragraphs, contentContainerStyle]}
    />
  )
}

export function ModalFooter({ style, ...rest }: Box) {
  return <View {...rest} style={[useStyles().footer, style]} />
}

const useStyles = makeStyles((theme) => ({
  header: { marginBottom: theme.Spacing12, gap: theme.Spacing8 },
  content: { flexGrow: 0, flexShrink: 1 },
  filling: { flexGrow: 1 },
  paragraphs: { gap: theme.Spacing12 },
  footer: { marginTop: theme.Spacing24, gap: theme.Spacing8 },
}))
