import { capitalizeName } from '@kuvo/util-text-format'

export const capitalizeText = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)

/** "  JUAN  pérez-gil " becomes "Juan Pérez-Gil". */
export const capitalizeFullName = (name?: string | null) =>
  capitalizeName((name ?? '').split(' ').filter(Boolean).join(' '))

export const removeCharactersFromText = (text: string, characters = '#-', replacement = '') =>
  [...text].map((character) => (characters.includes(character) ? replacement : character)).join('')

/** Fills `{{name}}`; what has no value is left out. */
export const replaceTemplateValues = (template: string, values: Record<string, unknown>) =>
  template.replace(/\{\{(\w+)\}\}/g, (_, name) => (Object.hasOwn(values, name) ? String(values[name] ?? '') : ''))
