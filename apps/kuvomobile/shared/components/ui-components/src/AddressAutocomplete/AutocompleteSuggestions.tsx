/*
 * Shows a text field with a list of suggestions below it and keeps only the unfinished typing in
 * its own state; the chosen value and the suggestions come from the caller. Each change shows at
 * once but is reported only after a pause. A press on a suggestion cancels any waiting report,
 * drops the typing and hands the suggestion over, so the field shows the choice once the caller
 * passes it back as the value.
 */
import { Form, Loader } from '@kuvo/ui-components-mobile'
import { ComponentColorScheme } from '@kuvo/ui-components-mobile-legacy'
import { Input, type InputStatus } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { ItemList } from '../ItemList/ItemList'
import type { SimpleItemProps } from '../ItemList/SimpleItem'
import { useAfterPause } from './useAfterPause'

export interface AutocompleteSuggestionsProps<Suggestion extends SimpleItemProps = SimpleItemProps> {
  /** What is chosen; shown until the person types something else. */
  value: string
  suggestions?: readonly Suggestion[] | null
  /** Hears what is typed, once the person pauses. */
  onTyping: (text: string) => void
  onSelect: (suggestion: Suggestion) => void
  disabled?: boolean
  placeholder?: string
  loading?: boolean
  label?: string
  status?: InputStatus
  onBlur?: () => void
}

export function AutocompleteSuggestions<Suggestion extends SimpleItemProps>({
  value,
  suggestions,
  onTyping,
  onSelect,
  disabled = false,
  placeholder,
  loading = false,
  label,
  status,
  onBlur,
}: AutocompleteSuggestionsProps<Suggestion>) {
  const styles = useStyles()
  // Undefined means that nothing is being typed and the value shows. An empty string is typing
  // too: a person who clears “Calle 1” sees an empty field, not “Calle 1” again.
  const [typed, setTyped] = useState<string>()
  const afterPause = useAfterPause()

  return (
    <View>
      <Form.FormControl status={disabled ? 'disabled' : (status ?? 'active')} style={styles.control}>
        <Input
          value={typed ?? value}
          placeholder={placeholder}
          disabled={disabled}
          accessibilityLabel={label || placeholder}
          autoComplete="off"
          autoCorrect={false}
          style={styles.input}
          onChangeText={(text) => {
            setTyped(text)
            afterPause(() => onTyping(text))
          }}
          onBlur={() => {
            // What stands in the field is what will be sent.
            if (value) setTyped(undefined)
            onBlur?.()
          }}
        />
        {loading && <Loader />}
      </Form.FormControl>
      {suggestions?.length ? (
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          style={styles.list}
          contentContainerStyle={styles.rows}
        >
          <ItemList
            items={suggestions}
            variant={ComponentColorScheme.SUBTLE}
            withSeparator={false}
            onPress={(suggestion) => {
              // Without this, a report still waiting from the last keystroke would run after the
              // choice and start a new search.
              afterPause(undefined)
              setTyped(undefined)
              onSelect(suggestion)
            }}
          />
        </ScrollView>
      ) : null}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  // The input fills the frame's height, so that a touch anywhere starts the writing.
  control: { paddingVertical: 0 },
  input: { height: theme.size[48] },
  list: { flexGrow: 0, maxHeight: 300, marginTop: theme.Spacing8, borderRadius: theme.border.radius.round[12] },
  rows: { gap: 24 },
}))
