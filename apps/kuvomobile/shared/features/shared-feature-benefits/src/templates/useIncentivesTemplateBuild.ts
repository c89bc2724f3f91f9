import type { LendingIncentive } from '@kuvo/shared-state'
import {
  type ComponentTemplate,
  type DynamicConfigurationBenefits,
  determineContentByAmountOfIncentives,
  extractContentByAmountOfIncentives,
  extractIncentivesByChannel,
  extractIncentiveTemplateByType,
  extractIncentiveTemplatesByComponentName,
  extractIncentiveTemplatesByScreenName,
  getIncentiveTypes,
  interpolateTemplate,
} from './templates'

interface Place {
  componentName: string
  screenName: string
  templateConfig: DynamicConfigurationBenefits
}

function extractTemplate({ componentName, screenName, templateConfig }: Place) {
  const screen = extractIncentiveTemplatesByScreenName({ data: templateConfig, screenName })
  return extractIncentiveTemplatesByComponentName({ data: screen?.components, componentName })
}

interface Build {
  channel: string
  clientIncentives: LendingIncentive[]
  componentTemplate?: ComponentTemplate
}

function buildTemplate({ channel, clientIncentives, componentTemplate }: Build) {
  const offered = extractIncentivesByChannel({ data: clientIncentives, channel })
  const template = extractContentByAmountOfIncentives({
    // All of them count here, those of other channels too.
    type: determineContentByAmountOfIncentives(clientIncentives),
    data: componentTemplate?.templates,
  })
  const templateContent = extractIncentiveTemplateByType({
    types: getIncentiveTypes(offered),
    templateContent: template?.content,
  })
  return interpolateTemplate({ data: offered, templateContent })
}

const operations = { buildTemplate, extractTemplate }

export const useIncentivesTemplateBuild = () => operations
