import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { RadioButton } from '@kuvo/ui-components'
import { BottomSheetInput, BottomSheetModalComponent, Button, Text } from '@kuvo/ui-kit'
import { spacing } from '@kuvo/ui-theme'
import { type RefObject, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

/** The one reason that people put into words themselves. */
const OTHER = 'other'
const LONGEST = 200

interface QuestionnaireProps {
  ref: RefObject<BottomSheetModal | null>
  title: string
  options: { value: string; label: string }[]
  submitLabel: string
  otherPlaceholder: string
  /** They stay after all. */
  onClose: () => void
  /** Gets the chosen reason, or what they wrote. Nobody has to give one. */
  onSubmit: (reason: string) => void
}

export function AbandonQuestionnaire({
  ref,
  title,
  options,
  submitLabel,
  otherPlaceholder,
  onClose,
  onSubmit,
}: QuestionnaireProps) {
  const [reason, setReason] = useState('')
  const [words, setWords] = useState('')
  // A sheet that closes after its answer also says that it was closed.
  const isAnswered = useRef(false)

  function submit() {
    if (isAnswered.current) return
    isAnswered.current = true
    ref.current?.dismiss()
    onSubmit((reason === OTHER && words.trim()) || reason)
  }
  function hearClosing() {
    if (!isAnswered.current) onClose()
    isAnswered.current = false
  }

  return (
    <BottomSheetModalComponent
      ref={ref}
      onDismiss={hearClosing}
      enableDynamicSizing
      dismissible
      showBackdrop
      stackBehavior="push"
      keyboardBlurBehavior="restore"
      testID="abandon-questionnaire"
    >
      <Text.Title variant="section">{title}</Text.Title>
      <View role="radiogroup" aria-label={title} style={styles.options}>
        {options.map(({ value, label }) => (
          <RadioButton key={value} value={value === reason} label={label} onPress={() => setReason(value)} />
        ))}
      </View>
      {reason === OTHER && (
        <View style={styles.other}>
          <BottomSheetInput
            aria-label={otherPlaceholder}
            placeholder={otherPlaceholder}
            value={words}
            onChangeText={setWords}
            maxLength={LONGEST}
          />
        </View>
      )}
      <View style={styles.footer}>
        <Button.Primary isFullWidth onPress={submit}>
          {submitLabel}
        </Button.Primary>
      </View>
    </BottomSheetModalComponent>
  )
}

const styles = StyleSheet.create({
  options: { marginTop: spacing[6], gap: spacing[4] },
  other: { marginTop: spacing[4] },
  footer: { marginTop: spacing[8] },
})
