import { createContext, type ReactNode, use, useState } from 'react'

export interface ButtonGroupSelection {
  /** Selected at first, when the caller doesn't hold the selection. */
  defaultIndex?: number
  /** Selected, when the caller holds it. */
  index?: number
  /** The option that the person pressed. */
  onChange?: (index: number) => void
}

const SelectionContext = createContext<{ selected?: number; select: (index: number) => void }>({ select: () => {} })

export function ButtonGroupProvider({
  defaultIndex,
  index,
  onChange,
  children,
}: ButtonGroupSelection & { children?: ReactNode }) {
  const [held, setHeld] = useState(defaultIndex)
  function select(pressed: number) {
    setHeld(pressed)
    onChange?.(pressed)
  }
  return <SelectionContext value={{ selected: index ?? held, select }}>{children}</SelectionContext>
}

export function useButtonGroup({ index }: { index: number }) {
  const { selected, select } = use(SelectionContext)
  return { isSelected: selected === index, onPress: () => select(index) }
}
