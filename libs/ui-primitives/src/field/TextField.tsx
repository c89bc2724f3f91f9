import { type ComponentRef, type ReactNode, useImperativeHandle, useRef } from 'react'
import { StyleSheet, type TextInput } from 'react-native'
import { BaseTextInput, type BaseTextInputProps } from '../text/BaseTextInput'
import { FieldFrame, type FieldFrameProps } from './FieldFrame'
import type { FieldStatus } from './looks'

export interface TextFieldProps extends BaseTextInputProps {
  status?: FieldStatus
  /** Before the text: an icon, a country's prefix. */
  start?: ReactNode
  /** After the text. */
  end?: ReactNode
  frame?: FieldFrameProps
}

/** A text input in its frame. A touch anywhere in the frame starts the writing. */
export function TextField({ status, start, end, frame, style, ref, ...rest }: TextFieldProps) {
  const input = useRef<ComponentRef<typeof TextInput>>(null)
  useImperativeHandle(ref, () => input.current as ComponentRef<typeof TextInput>)
  return (
    <FieldFrame
      status={status}
      onStartShouldSetResponder={() => rest.editable !== false}
      onResponderRelease={() => input.current?.focus()}
      {...frame}
    >
      {start}
      <BaseTextInput {...rest} ref={input} style={[styles.text, style]} />
      {end}
    </FieldFrame>
  )
}

const styles = StyleSheet.create({ text: { flex: 1, minWidth: 0 } })
