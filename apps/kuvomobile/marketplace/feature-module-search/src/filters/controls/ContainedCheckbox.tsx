import { Checkbox, Text } from '@kuvo/ui-kit'
import { type ReactNode, useState } from 'react'
import { CheckboxContainer } from './CheckboxContainer'

interface ContainedCheckboxProps {
  value: boolean
  label?: string
  /** In place of the label. */
  children?: ReactNode
  /** The owner turns `value` round. */
  onPress: () => void
  testID?: string
}

export function ContainedCheckbox({
  value,
  label,
  children,
  onPress,
  testID = 'pressable-container',
}: ContainedCheckboxProps) {
  const [isPressed, setIsPressed] = useState(false)
  return (
    <CheckboxContainer
      testID={testID}
      isSelected={value}
      isPressed={isPressed}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      onPress={onPress}
    >
      <Checkbox aria-label={label} value={value} onValueChange={() => onPress()}>
        {children ?? (label && <Text.Body intensity="strong">{label}</Text.Body>)}
      </Checkbox>
    </CheckboxContainer>
  )
}
