import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { KeyboardAvoidingView } from 'react-native-keyboard-controller'

export interface KeyboardLayoutProps {
  children?: ReactNode
  /** What lies between this view's top and the window's. */
  keyboardVerticalOffset?: number
  style?: StyleProp<ViewStyle>
}

/** Keeps its content clear of the keyboard, in step with the keyboard's own movement. */
export function KeyboardLayout(props: KeyboardLayoutProps) {
  return <KeyboardAvoidingView behavior="padding" {...props} />
}
