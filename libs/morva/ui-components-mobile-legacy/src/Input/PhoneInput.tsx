import { KuvoV1Light } from '@kuvo/ui-theme'
import { useState } from 'react'
import { Input, type InputProps } from './Input'

interface PhoneOptions {
  /** The digits of a complete number. */
  maxLength: number
}

export const PHONE_OPTIONS: Readonly<Partial<Record<string, PhoneOptions>>> = Object.freeze({ co: { maxLength: 10 } })

interface PhoneInputProps extends InputProps {
  country?: string
  /** Gets the digits, and `true` once they are a complete number. */
  onChangeNumber?: (digits: string, isComplete?: true) => void
}

export function PhoneInput({ country = 'co', onChangeNumber, theme = KuvoV1Light, ...rest }: PhoneInputProps) {
  const [isFocused, setIsFocused] = useState(false)
  const maxLength = PHONE_OPTIONS[country]?.maxLength

  const reportDigits = (text: string) => {
    const digits = text.replace(/[^0-9]/g, '')
    if (maxLength !== undefined && digits.length >= maxLength) onChangeNumber?.(digits, true)
    else onChangeNumber?.(digits)
  }

  return (
    <Input
      keyboardType="numeric"
      maxLength={maxLength}
      focused={isFocused}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      onChangeText={reportDigits}
      theme={theme}
      {...rest}
    />
  )
}
