import { useState } from 'react'

/** A choice that shows a press at once; a later change of the given value wins. */
export function useToggled(value: boolean, onChange?: (value: boolean) => void) {
  const [given, setGiven] = useState(value)
  const [isOn, setIsOn] = useState(value)
  if (given !== value) {
    setGiven(value)
    setIsOn(value)
  }
  function toggle() {
    setIsOn(!isOn)
    onChange?.(!isOn)
  }
  return [isOn, toggle] as const
}
