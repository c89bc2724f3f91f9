import { byTouchAlone } from '@kuvo/ui-primitives'
import type { ComponentProps } from 'react'
import { Keyboard, Pressable, type View } from 'react-native'

/** A tap beside the text fields closes the keyboard. */
export function WithDismissKeyboardView(props: ComponentProps<typeof View>) {
  return <Pressable {...byTouchAlone} {...props} onPress={Keyboard.dismiss} />
}
