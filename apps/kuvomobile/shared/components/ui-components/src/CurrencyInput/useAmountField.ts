import { useRef, useState } from 'react'
import type { TextInputChangeEvent, TextInputSelectionChangeEvent } from 'react-native'
import { type AmountStyle, amountText, editAmount } from './amountEdit'
import { caretOf } from './caretOf'

/** The text of an amount field, grouped while one types, and the cursor that stays where the person put it. */
export function useAmountField(
  value: number | string | null | undefined,
  onChange: (amount: number) => void,
  style?: AmountStyle,
) {
  // A number can't tell “5,” from “5”.
  const [last, setLast] = useState<{ amount: number; text: string }>()
  const text = last && last.amount === value ? last.text : amountText(value, style)
  const edit = useRef<ReturnType<typeof caretOf>>(undefined)
  const [selection, setSelection] = useState<{ start: number; end: number }>()

  return {
    value: text,
    selection,
    // Comes just before `onChangeText`.
    onChange(event: TextInputChangeEvent) {
      edit.current = caretOf(event)
    },
    onChangeText(typed: string) {
      const next = editAmount(text, { text: typed, caret: typed.length, ...edit.current }, style)
      const { amount, caret } = next
      setLast(next)
      setSelection({ start: caret, end: caret })
      onChange(amount)
    },
    onSelectionChange({ nativeEvent }: TextInputSelectionChangeEvent) {
      // The edit's own report comes late and must not undo the place that was worked out from it.
      if (nativeEvent.selection.end !== edit.current?.caret) setSelection(undefined)
    },
  }
}
