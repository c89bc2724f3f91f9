/*
 * Lets the Tab key reach a pressable text and turns Enter into a click.
 */
import type { KeyboardEvent } from 'react'

export const pressByKeyboard = {
  tabIndex: 0,
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    if (event.key === 'Enter') event.currentTarget.click()
  },
}
