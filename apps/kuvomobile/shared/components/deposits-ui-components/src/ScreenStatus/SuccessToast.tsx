/*
 * Gives the inside of a toast: a title with an optional description, and a button that calls the
 * owner's onClose.
 */
import { CloseButton, TemporaryColors } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface SuccessToastProps {
  title: string
  description?: string
  onClose: () => void
}

/** The content of a toast. */
export function SuccessToast({ title, description, onClose }: SuccessToastProps) {
  // A fragment, so the texts and the button are laid out by whatever holds them.
  return (
    <>
      <View style={useStyles().texts}>
        <Text.Title variant="body">{title}</Text.Title>
        {description ? <Text.Body variant="default">{description}</Text.Body> : null}
      </View>
      <CloseButton accessibilityLabel="Cerrar" rawColor={TemporaryColors.ColorIconSuccessDefault} onPress={onClose} />
    </>
  )
}

/**
 * In a row, the flex gives the texts the width that the button leaves.
 */
const useStyles = makeStyles(({ spacing }) => ({ texts: { flex: 1, alignItems: 'flex-start', gap: spacing[4] } }))
