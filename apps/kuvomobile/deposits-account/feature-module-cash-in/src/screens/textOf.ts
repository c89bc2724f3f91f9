import type { FieldError } from 'react-hook-form'

/** A screen's own words for what is wrong with a field. Without any the field is only marked. */
export const textOf = (error: FieldError | undefined, texts: Record<string, string>) =>
  texts[error?.message ?? ''] ?? ''
