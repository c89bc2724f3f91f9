import { RadioButton } from '@kuvo/ui-components'
import type { ComponentProps, ReactNode } from 'react'
import { CheckboxContainer } from './CheckboxContainer'

interface ContainedRadioButtonProps extends Omit<ComponentProps<typeof RadioButton>, 'onPress' | 'label'> {
  /** Tells the option from the others, too. */
  label?: string
  onPress: (label: string) => void
  children?: ReactNode
}

export function ContainedRadioButton({ label, onPress, disabled, children, ...radio }: ContainedRadioButtonProps) {
  const choose = () => {
    if (!disabled && label) onPress(label)
  }
  return (
    <CheckboxContainer isSelected={radio.value} disabled={disabled} onPress={choose}>
      <RadioButton {...radio} disabled={disabled} label={label ?? ''} onPress={choose} />
      {children}
    </CheckboxContainer>
  )
}
