import type { ComponentProps } from 'react'
import { View } from 'react-native'

/** Browsers take the focus from a field by themselves when one clicks beside it. */
export function WithDismissKeyboardView(props: ComponentProps<typeof View>) {
  return <View {...props} />
}
