/*
 * Lays out a title, a description and a close button as bare siblings, without a container. The
 * parent must be a row, as the card in `Toast` is, for the button to stand beside the texts.
 */
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { CloseButton } from '../CloseButton/CloseButton'

interface ErrorToastProps {
  title: string
  description: string
  onClose: () => void
}

/** The content of an error toast. */
export function ErrorToast({ title, description, onClose }: ErrorToastProps) {
  const styles = useStyles()
  return (
    <>
      <View style={styles.content}>
        <Text.Title>{title}</Text.Title>
        <Text.Body>{description}</Text.Body>
      </View>
      <CloseButton accessibilityLabel="Cerrar" onPress={onClose} />
    </>
  )
}

/**
 * `flex: 1` gives the texts the width that the button leaves.
 */
const useStyles = makeStyles((theme) => ({ content: { flex: 1, gap: theme.Spacing4 } }))
