import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { getToggle, getToggleWithConfig } from './read'

/** A flag that the screen follows: it is read again whenever the screen comes into focus or draws while in focus. */
export function useDynamicToggle({ toggleName, defaultValue = false }: { toggleName: string; defaultValue?: boolean }) {
  return useFollowed(() => getToggle(toggleName, defaultValue))
}

/** The same for a flag's configuration. One that is equal to the last keeps its identity. */
export function useDynamicToggleWithConfig<Config>(toggle: { toggleName: string; defaultValue: Config }) {
  return useFollowed(() => getToggleWithConfig(toggle.toggleName, toggle.defaultValue))
}

function useFollowed<Value>(read: () => Value) {
  const [held, setHeld] = useState(read)
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) return
    const next = read()
    if (JSON.stringify(next) !== JSON.stringify(held)) setHeld(next)
  })
  return held
}
