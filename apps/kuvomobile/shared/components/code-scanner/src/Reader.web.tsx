/*
 * Stands in for the camera in a browser with a text field and a button inside a card. It exports
 * the same Ground and Place pair as the native reader, so CodeScanner can use either without
 * knowing which it has.
 */
import { Button, Input } from '@kuvo/ui-kit'
import { borderRadius, colors, spacing } from '@kuvo/ui-theme'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'

/**
 * CodeScanner passes onCameraFailure here too; with no camera, nothing calls it.
 */
interface ReaderProps {
  onRead: (text: string) => void
}

/** A browser would load the reader's code from a public host, so the code's text is typed or pasted here. */
function Place({ onRead }: ReaderProps) {
  const { t } = useTranslation('code-scanner')
  const [text, setText] = useState('')
  // Pasted text often brings spaces or a line break along: ' abc ' is handed on as 'abc', while
  // the field keeps showing what was typed.
  const data = text.trim()
  const submit = () => onRead(data)
  return (
    <View style={styles.card}>
      <Input
        label={t('label')}
        value={text}
        onChangeText={setText}
        onSubmitEditing={submit}
        autoComplete="off"
        autoCapitalize="none"
        autoCorrect={false}
      />
      <Button.Primary isFullWidth disabled={!data} onPress={submit}>
        {t('submit')}
      </Button.Primary>
    </View>
  )
}

/**
 * Ground draws nothing, so the scanner's dark background shows behind the card.
 */
export const Reader = { Ground: (_: ReaderProps) => null, Place }

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    gap: spacing[4],
    padding: spacing[5],
    borderRadius: borderRadius.xl,
    backgroundColor: colors.system[50],
  },
})
