import { formatCurrency } from '@kuvo/currency-util-format'
import { getToggleWithConfig, QUICK_PAY_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'

export const TemplateValueType = { Money: 'money', Date: 'date', Text: 'text' } as const

interface TemplateValue {
  type: string
  value: unknown
}

/** A tag's key, or with it what its text leaves open. */
export type BenefitTagName = string | { key: string; templateValues?: Record<string, TemplateValue> | null }

/** By their keys; a label may hold gaps such as "{amount}". */
export type BenefitTags = Record<string, { label?: string; icon?: string }>

export const getBenefitsTagsFromToggle = () =>
  getToggleWithConfig<BenefitTags>(QUICK_PAY_FEATURE_TOGGLES.CHECKOUT_BENEFITS_TAGS_OPERATIONAL, {})

/** A label that can't be completed isn't shown. */
export function extractBenefitTag(tags: BenefitTags, name?: BenefitTagName | null) {
  const { key, templateValues = null } = typeof name === 'object' && name ? name : { key: name ?? '' }
  const tag = Object.hasOwn(tags, key) ? tags[key] : undefined
  if (!tag) return { label: null, icon: null }
  return { label: tag.label ? fill(tag.label, templateValues) : null, icon: tag.icon ?? null }
}

const gaps = /\{(\w+)\}/g

function fill(label: string, values: Record<string, TemplateValue> | null) {
  const names = [...label.matchAll(gaps)].map(([, name = '']) => name)
  if (names.some((name) => !values || !Object.hasOwn(values, name))) return null
  return label.replace(gaps, (_, name: string) => textOf(values?.[name]))
}

const textOf = ({ type, value }: TemplateValue = { type: '', value: '' }) =>
  type === TemplateValueType.Money ? formatCurrency(Number(value)) : String(value)
