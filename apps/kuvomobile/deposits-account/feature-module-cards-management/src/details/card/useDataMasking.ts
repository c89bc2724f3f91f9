import { useState } from 'react'

interface MaskingOptions {
  initiallyMasked?: boolean
  maskCharacter?: string
  /** A pattern stands for its field's value, however long that is. */
  fieldConfigs?: readonly { key: string; maskingPattern?: string }[]
}

/** Shows a record of texts, or what hides them. */
export function useDataMasking<Data extends Record<string, string>>(
  data: Data,
  { initiallyMasked = false, maskCharacter = '*', fieldConfigs = [] }: MaskingOptions = {},
) {
  const [isMasked, setMasking] = useState(initiallyMasked)
  const mask = ([key, value]: [string, string]) => [
    key,
    fieldConfigs.find((field) => field.key === key)?.maskingPattern || maskCharacter.repeat(value?.length ?? 0),
  ]
  return {
    displayedData: isMasked ? (Object.fromEntries(Object.entries(data).map(mask)) as Data) : data,
    isMasked,
    toggleMasking: () => setMasking((before) => !before),
    setMasking,
  }
}
