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
  const [typed, setTyped] = useState<string>()
  const afterPause = useAfterPause()

  return (
    <View>
      <Form.FormControl style={styles.control}>
        <View style={styles.input}>
          <Input
            value={typed ?? value}
            placeholder={placeholder}
            disabled={disabled}
            status={status}
            accessibilityLabel={label || placeholder}
            autoComplete="off"
            autoCorrect={false}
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
        </View>
        {loading && <Loader style={styles.loader} />}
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
  // The input brings its own frame.
  control: { borderWidth: 0 },
  input: { flex: 1 },
  loader: { marginRight: theme.spacing[16] },
  list: { flexGrow: 0, maxHeight: 300, marginTop: theme.spacing[8] },
  rows: { gap: 24 },
}))
