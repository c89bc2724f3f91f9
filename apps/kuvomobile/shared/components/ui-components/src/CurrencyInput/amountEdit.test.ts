import { amountText, editAmount } from './amountEdit'

/** `|` marks the cursor. */
function edit(shown: string, typed: string, isForward = false) {
  const caret = typed.indexOf('|')
  const result = editAmount(shown, { text: typed.replace('|', ''), caret, isForward })
  const text = amountText(result.amount)
  return `${text.slice(0, result.caret)}|${text.slice(result.caret)}`
}

test.each([
  ['', '1|', '$ 1|'],
  ['$ 100', '$ 1000|', '$ 1.000|'],
  ['$ 100.000', '$ 100.0000|', '$ 1.000.000|'],
  // In the middle of the amount.
  ['$ 1.000', '$ 12|.000', '$ 12|.000'],
  ['$ 12.000', '$ 123|.000', '$ 123|.000'],
  ['$ 123.000', '$ 19|23.000', '$ 1.9|23.000'],
  ['$ 1.234.567', '$ 1.2|4.567', '$ 12|4.567'],
  // A whole selection, or all of it.
  ['$ 1.234.567', '$ 9|', '$ 9|'],
  ['$ 5', '$ |', '|'],
  // Backspace and Delete at a point take the digit beyond it.
  ['$ 1.234', '$ 1|234', '$ |234'],
  ['$ 123.456', '$ 123|456', '$ 12|.456'],
  // A broken sign is mended without touching the digits.
  ['$ 100.000', '$|100.000', '$ |100.000'],
  // Pasted with its cents.
  ['', '$ 50.000,00|', '$ 50.000|'],
  ['', '50,000.00|', '$ 50.000|'],
  ['', '50000.5|', '$ 50.000|'],
  ['', '50,000|', '$ 50.000|'],
  // While one types, a point stands before any number of digits.
  ['$ 5.000', '$ 5.00|', '$ 500|'],
  // Digits that a number can't hold are refused.
  ['$ 123.456.789.012.345', '$ 123.456.789.012.3456|', '$ 123.456.789.012.345|'],
])('%s edited to %s shows %s', (shown, typed, expected) => {
  expect(edit(shown, typed)).toBe(expected)
})

test.each([
  [120350.42, '$ 120.350'],
  [1.234, '$ 1'],
  ['120350.42', '$ 120.350'],
  ['100.000', '$ 100.000'],
  [0, ''],
  [undefined, ''],
])('a field that holds %s shows "%s"', (value, shown) => expect(amountText(value)).toBe(shown))

test('the Delete key takes the digit behind the point', () => {
  expect(edit('$ 1.234', '$ 1|234', true)).toBe('$ 1|34')
})
