import type { IconName } from '@kuvo/ui-icons'
import { type BaseTextInputProps, ButtonSurface, FieldColumn, type FieldStatus, TextField } from '@kuvo/ui-primitives'
import { borderRadius, spacing } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'
import { FieldHelper } from '../field/FieldHelper'
import { Icon } from '../icon/Icon'
import { Text } from '../text/Text'

export const InputSizes = ['md', 'sm'] as const
export type InputSize = (typeof InputSizes)[number]

export const InputStatuses = ['success', 'warning', 'error'] as const
export type InputStatus = (typeof InputStatuses)[number]

export interface InputProps extends Omit<BaseTextInputProps, 'as'> {
  label?: string
  /** Below the frame: help, or what is wrong and how to mend it. */
  helper?: string | null
  status?: InputStatus | null
  disabled?: boolean
  size?: InputSize
  leftIcon?: IconName | (string & {})
  rightIcon?: IconName | (string & {})
  onRightIconPress?: () => void
}

/** The kit's field around a text input: the plain one, or the one that a sheet understands. */
export function inputWith(native?: BaseTextInputProps['as']) {
  function Input({
    label,
    helper,
    status,
    disabled = false,
    readOnly = false,
    editable = true,
    size = 'md',
    leftIcon,
    rightIcon,
    onRightIconPress,
    placeholder,
    multiline = false,
    numberOfLines = 1,
    style,
    ...rest
  }: InputProps) {
    const isEditable = editable && !disabled && !readOnly
    const shown: FieldStatus = (disabled && 'disabled') || (!isEditable && 'readOnly') || status || 'active'

    return (
      <FieldColumn>
        {label ? <Text.Title intensity="900">{label}</Text.Title> : null}
        <TextField
          as={native}
          status={shown}
          frame={{ style: [size === 'sm' && styles.small, multiline && styles.top] }}
          start={leftIcon ? <Icon name={leftIcon} size={20} intensity="600" /> : null}
          end={
            rightIcon ? (
              <EndIcon name={rightIcon} status={shown} onPress={isEditable ? onRightIconPress : undefined} />
            ) : null
          }
          accessibilityLabel={label ?? placeholder}
          placeholder={placeholder}
          multiline={multiline}
          numberOfLines={numberOfLines}
          {...rest}
          editable={isEditable}
          style={[multiline ? { minHeight: line * numberOfLines } : styles.line, style]}
        />
        <FieldHelper status={shown}>{helper}</FieldHelper>
      </FieldColumn>
    )
  }
  return Input
}

interface EndIconProps {
  name: string
  status: FieldStatus
  onPress?: () => void
}

/** Something to press, or a mark in the colour of the field's status. */
function EndIcon({ name, status, onPress }: EndIconProps) {
  const { t } = useTranslation('ui-kit', { keyPrefix: 'input' })
  if (!onPress) return <Icon name={name} {...(marks[status] ?? { intensity: '600' })} />
  return (
    <ButtonSurface label={t(actions.get(name) ?? 'action')} activeOpacity={0.6} onPress={onPress} style={styles.action}>
      <Icon name={name} intensity="600" />
    </ButtonSurface>
  )
}

const marks: Partial<Record<FieldStatus, { color: string; intensity: string }>> = {
  success: { color: 'green', intensity: '700' },
  warning: { color: 'yellow', intensity: '700' },
  error: { color: 'red', intensity: '700' },
}

/** What the usual icons do at the end of a field. */
const actions = new Map<string, 'clear' | 'search' | 'show' | 'hide'>([
  ['close', 'clear'],
  ['error', 'clear'],
  ['search', 'search'],
  ['magnifying-glass', 'search'],
  ['eye', 'show'],
  ['eye-closed', 'hide'],
])

const line = 24

const styles = StyleSheet.create({
  small: { minHeight: 0, paddingVertical: spacing[2] },
  top: { alignItems: 'flex-start' },
  line: { height: line },
  action: { borderRadius: borderRadius.sm },
})
