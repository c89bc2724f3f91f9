import { View } from 'react-native'

const smallest = 44

interface TouchAreaProps {
  /** Of the parent inside its border. */
  width?: number
  height: number
}

/**
 * Lets a finger hit a control that is drawn smaller than 44 pixels: a clear child that reaches past its edges.
 * (The browser ignores `hitSlop`.) Put it first inside the pressable.
 */
export function TouchArea({ width = smallest, height }: TouchAreaProps) {
  const across = Math.min(0, (width - smallest) / 2)
  const down = Math.min(0, (height - smallest) / 2)
  return <View style={{ position: 'absolute', left: across, right: across, top: down, bottom: down }} />
}
