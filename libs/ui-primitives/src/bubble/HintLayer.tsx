import { createContext, type ReactNode, use, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

interface Hint {
  content: ReactNode
  onPressBeside?: () => void
}

const HintContext = createContext<((hint?: Hint) => void) | undefined>(undefined)

/** Whether hints have a place over the page here. */
export const useHasHintLayer = () => Boolean(use(HintContext))

/** Hints lie over the page without keeping it from anybody: a press beside one also does what it was meant for. */
export function HintLayer({ children }: { children?: ReactNode }) {
  const [hint, setHint] = useState<Hint>()
  function hearPress() {
    hint?.onPressBeside?.()
    return false
  }
  return (
    <HintContext value={setHint}>
      <View onStartShouldSetResponderCapture={hearPress} style={styles.page}>
        {children}
      </View>
      {hint?.content}
    </HintContext>
  )
}

/** Draws its children in the layer; one hint at a time. */
export function InHintLayer({ onPressBeside, children }: { onPressBeside?: () => void; children: ReactNode }) {
  const show = use(HintContext)
  useEffect(() => show?.({ content: children, onPressBeside }), [show, children, onPressBeside])
  useEffect(() => () => show?.(), [show])
  return null
}

const styles = StyleSheet.create({ page: { flex: 1 } })
