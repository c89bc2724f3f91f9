/*
 * Draws a note in legal type with optional content below it.
 */
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface ProductNoteProps {
  note: string
  children?: ReactNode
}

/** Who stands behind the products that follow. */
export function ProductNote({ note, children }: ProductNoteProps) {
  return (
    <View style={useStyles().block}>
      <Text.Legal intensity="strong">{note}</Text.Legal>
      {children}
    </View>
  )
}

/**
 * The gap only falls between the note and its children, so a note alone gets no extra space.
 */
const useStyles = makeStyles((theme) => ({ block: { gap: theme.Spacing8 } }))
