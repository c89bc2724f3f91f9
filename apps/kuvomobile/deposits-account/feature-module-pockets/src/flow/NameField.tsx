import { FormField } from '@kuvo/ui-components'
import type { Control, FieldPath, FieldValues } from 'react-hook-form'
import { useFormState } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { MAX_POCKET_NAME_LENGTH } from './schemas'

const codes = ['required', 'max-length', 'pocket-name-already-exists'] as const

export interface NameFieldProps<Values extends FieldValues> {
  control: Control<Values>
  name: FieldPath<Values>
  onSubmit: () => void
}

/** How a pocket is called. */
export function NameField<Values extends FieldValues>({ control, name, onSubmit }: NameFieldProps<Values>) {
  const { t } = useTranslation('feature-module-pockets', { keyPrefix: 'pockets.name' })
  const problem = useFormState({ control, name }).errors[name]?.message
  const code = codes.find((known) => known === problem)
  return (
    <FormField
      control={control}
      name={name}
      label={t('label')}
      isLabelHidden
      placeholder={t('placeholder')}
      hint={t('hint', { count: MAX_POCKET_NAME_LENGTH })}
      error={code && t(`errors.${code}`, { count: MAX_POCKET_NAME_LENGTH })}
      returnKeyType="done"
      onSubmitEditing={onSubmit}
      autoFocus
    />
  )
}
