import { formatCurrency } from '@kuvo/currency-util-format'
import type { LendingIncentive, MarketplaceOffer } from '@kuvo/shared-state'
import { getFormattedDate } from '@kuvo/util-dates'
import { ContentByAmountOfIncentives } from '../vocabulary'

export type TemplateScreen = MarketplaceOffer['incentives'][number]
export type ComponentTemplate = TemplateScreen['components'][number]
type Template = ComponentTemplate['templates'][number]
type TemplateEntry = Template['content'][number]
/** An entry in words, ready to show. */
export type BuiltEntry = TemplateEntry

/** The server's texts for incentives, by screen and component. */
export type DynamicConfigurationBenefits = TemplateScreen[]

/** What the server sent, in a form that can be searched whatever it was. */
export function normalizeBFFIncentives(received: unknown): DynamicConfigurationBenefits {
  if (!Array.isArray(received)) return []
  return received.map(({ screenName, components }: TemplateScreen) => ({
    screenName,
    components: Array.isArray(components) ? components.map((component) => ({ ...component })) : [],
  }))
}

type Named<Data, Name extends string> = { data?: Data[] | null } & Record<Name, string>

export const extractIncentiveTemplatesByScreenName = ({ data, screenName }: Named<TemplateScreen, 'screenName'>) =>
  data?.find((screen) => screen.screenName === screenName)

export const extractIncentiveTemplatesByComponentName = ({
  data,
  componentName,
}: Named<ComponentTemplate, 'componentName'>) => data?.find(({ name }) => name === componentName)

export const extractIncentivesByChannel = ({ data, channel }: Named<LendingIncentive, 'channel'>) =>
  (data ?? []).filter(({ channels }) => (channels as string[] | null)?.includes(channel))

export const getIncentiveTypes = (incentives: LendingIncentive[]) => incentives.map(({ type }) => type)

export const determineContentByAmountOfIncentives = (incentives: LendingIncentive[]) =>
  incentives.length > 1 ? ContentByAmountOfIncentives.MULTI : ContentByAmountOfIncentives.SINGLE

export const extractContentByAmountOfIncentives = ({ data, type }: Named<Template, 'type'>) =>
  data?.find((template) => template.type === type)

type OfTypes = { types: LendingIncentive['type'][]; templateContent?: TemplateEntry[] | null }

export const extractIncentiveTemplateByType = ({ types, templateContent }: OfTypes) =>
  (templateContent ?? [])
    .filter(({ type }) => types.includes(type))
    .map((entry) => ({ ...entry, content: entry.content?.filter(({ type }) => types.includes(type)) ?? null }))

type Filling = { data: LendingIncentive[]; templateContent?: TemplateEntry[] | null }

/** Each entry speaks of the first incentive of its type. */
export const interpolateTemplate = ({ data, templateContent }: Filling): BuiltEntry[] =>
  (templateContent ?? []).map((entry) => ({
    ...recursiveInterpolate(entry, data),
    content: entry.content?.map((nested) => recursiveInterpolate(nested, data)) ?? null,
  }))

function recursiveInterpolate<Entry extends Omit<TemplateEntry, 'content'>>(entry: Entry, data: LendingIncentive[]) {
  const values = valuesOf(data.find(({ type }) => type === entry.type))
  const texts = Object.entries(entry).map(([name, text]) => [
    name,
    typeof text === 'string' ? fill(text, values) : text,
  ])
  return Object.fromEntries(texts) as Entry
}

const placeholder = /\{\{\s*([^{}]*?)\s*\}\}/g

/** A text that lacks one of its values is left out: half a sentence about money is worse than none. */
function fill(text: string, values: Map<string, string>) {
  const isComplete = [...text.matchAll(placeholder)].every(([, name = '']) => values.get(name))
  return isComplete ? text.replace(placeholder, (_, name) => values.get(name) ?? '') : null
}

function valuesOf(incentive: LendingIncentive | undefined) {
  if (!incentive) return new Map<string, string>()
  const { interestRate, minInstallment, maxInstallment, termsAndConditionsUrl } = incentive
  return new Map([
    ['minAmount', formatCurrency(incentive.minAmount)],
    ['maxAmount', formatCurrency(incentive.maxAmount)],
    ['xSellAmount', formatCurrency(incentive.xSellAmount)],
    ['expiresAt', getFormattedDate(incentive.expiresAt, 'LARGE_DATE')],
    ['interestRate', String(interestRate).replace('.', ',')],
    ['minInstallment', String(minInstallment)],
    ['maxInstallment', String(maxInstallment)],
    ['termsAndConditionsUrl', termsAndConditionsUrl ?? ''],
  ])
}

/** The small print of what was built; its first entry stands for all. */
export function extractTerms(builtTemplate?: BuiltEntry[] | null) {
  const { termsLink, terms, expiration } = builtTemplate?.[0] ?? {}
  return { termsLink, terms, expiration }
}
