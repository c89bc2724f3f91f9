import { replaceEqualDeep } from '@tanstack/react-query'
import { useState } from 'react'

/** The value, with the identity of the last one for as long as their contents are equal. */
export function useDeepMemo<Value>(value: Value): Value {
  const [held, hold] = useState(value)
  const next: Value = replaceEqualDeep(held, value)
  if (next !== held) hold(next)
  return next
}
