import type { IconName } from '@kuvo/ui-icons'
import { makeStyles, useTheme } from '@kuvo/ui-theme'
import { type ComponentRef, type ComponentType, type Ref, useImperativeHandle, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Pressable, type TextInput, type TextInputProps, View } from 'react-native'
import { FieldHelper } from '../field/FieldHelper'
import { type FieldState, getFieldColors, getFieldRing, getGlyphInk, getPlaceholderColor } from '../field/look'
import { Icon } from '../icon/Icon'
import { Text } from '../text/Text'
import { focusRing } from '../touch/focusRing'
import { TouchArea } from '../touch/TouchArea'

export const InputSizes = ['md', 'sm'] as const
export type InputSize = (typeof InputSizes)[number]

export const InputStatuses = ['success', 'warning', 'error'] as const
export type InputStatus = (typeof InputStatuses)[number]

export interface InputProps extends TextInputProps {
  label?: string
  /** Below the frame: help, or what is wrong and how to mend it. */
  helper?: string | null
  status?: InputStatus | null
  disabled?: boolean
  size?: InputSize
  leftIcon?: IconName | (string & {})
  rightIcon?: IconName | (string & {})
  onRightIconPress?: () => void
  ref?: Ref<Field>
}

type NativeField = ComponentRef<typeof TextInput>
/** What a form's reference can ask of the field. */
export type Field = Pick<NativeField, 'focus' | 'blur' | 'clear' | 'isFocused'>
export type FieldComponent = ComponentType<TextInputProps & { ref?: Ref<NativeField> }>

/** What the usual icons do at the end of a field. */
const iconLabels = new Map<string, 'clear' | 'search' | 'show' | 'hide'>([
  ['close', 'clear'],
  ['error', 'clear'],
  ['search', 'search'],
  ['magnifying-glass', 'search'],
  ['eye', 'show'],
  ['eye-closed', 'hide'],
])

/** The kit's field around a text input: the plain one, or the one that a sheet understands. */
export function inputWith(StyledTextInput: FieldComponent) {
  function Input({
    label,
    helper,
    status,
    disabled = false,
    readOnly = false,
    size = 'md',
    leftIcon,
    rightIcon,
    onRightIconPress,
    onFocus,
    onBlur,
    placeholder,
    multiline,
    numberOfLines = 1,
    style,
    ref,
    ...rest
  }: InputProps) {
    const { t } = useTranslation('ui-kit', { keyPrefix: 'input' })
    const { uiKit } = useTheme()
    const styles = useStyles()
    const field = useRef<NativeField>(null)
    const [isFocused, setIsFocused] = useState(false)
    useImperativeHandle(ref, () => ({
      focus: () => field.current?.focus(),
      blur: () => field.current?.blur(),
      clear: () => field.current?.clear(),
      isFocused: () => field.current?.isFocused() ?? false,
    }))

    const isEditable = !disabled && !readOnly
    const state: FieldState =
      (disabled && 'disabled') || (readOnly && 'readOnly') || status || (isFocused ? 'focused' : 'active')

    return (
      <View style={styles.container}>
        {label ? <Text.Title intensity="900">{label}</Text.Title> : null}
        <Pressable
          accessible={false}
          focusable={false}
          tabIndex={-1}
          disabled={!isEditable}
          onPress={() => field.current?.focus()}
          style={[
            styles.frame,
            size === 'sm' && styles.small,
            multiline && styles.top,
            getFieldColors(uiKit, state),
            isFocused && getFieldRing(uiKit, state),
          ]}
        >
          {leftIcon ? <Icon name={leftIcon} size={20} intensity="600" /> : null}
          <StyledTextInput
            accessibilityLabel={label ?? placeholder}
            placeholder={placeholder}
            placeholderTextColor={getPlaceholderColor(uiKit)}
            selectionColor={uiKit.colors.kuvo[700]}
            multiline={multiline}
            numberOfLines={numberOfLines}
            {...rest}
            ref={field}
            editable={isEditable}
            onFocus={(event) => {
              setIsFocused(true)
              onFocus?.(event)
            }}
            onBlur={(event) => {
              setIsFocused(false)
              onBlur?.(event)
            }}
            style={[styles.text, multiline && { height: undefined, minHeight: 24 * numberOfLines }, style]}
          />
          {rightIcon && onRightIconPress ? (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={t(iconLabels.get(rightIcon) ?? 'action')}
              disabled={!isEditable}
              onPress={onRightIconPress}
              style={[styles.action, focusRing]}
            >
              <TouchArea width={24} height={24} />
              <Icon name={rightIcon} size={24} intensity="600" />
            </Pressable>
          ) : null}
          {rightIcon && !onRightIconPress ? <Icon name={rightIcon} size={24} {...getGlyphInk(state)} /> : null}
        </Pressable>
        <FieldHelper state={state}>{helper}</FieldHelper>
      </View>
    )
  }
  return Input
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, fontFamily, fontWeight, spacing } }) => ({
  container: { gap: spacing[2] },
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[2],
    paddingVertical: spacing[3],
    paddingHorizontal: spacing[4],
    borderWidth: 1,
    borderStyle: 'solid',
    borderRadius: borderRadius.lg,
  },
  small: { paddingVertical: spacing[2] },
  top: { alignItems: 'flex-start' },
  text: {
    flex: 1,
    minWidth: 0,
    height: 24,
    padding: 0,
    color: colors.neutral[900],
    fontFamily: fontFamily.outfit,
    fontSize: 16,
    fontWeight: fontWeight.regular,
    // The frame shows the focus.
    outlineColor: 'transparent',
  },
  action: { borderRadius: borderRadius.sm },
}))
