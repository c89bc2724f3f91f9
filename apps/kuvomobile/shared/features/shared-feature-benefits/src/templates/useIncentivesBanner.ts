import type { LendingIncentive } from '@kuvo/shared-state'
import { INCENTIVE_TYPE } from '../vocabulary'
import type { TemplateBuilder } from './useIncentivesTemplateRender'

type Banner = { incentives: LendingIncentive[]; componentName?: string }

/** All incentives in one message. */
export function useIncentivesBanner({ incentives, componentName = 'incentives-banner' }: Banner) {
  const renderMessage = ({ extractBuiltTemplates, screenName }: TemplateBuilder & { screenName: string }) => {
    const { builtTemplate } = extractBuiltTemplates({ screenName, componentName, clientIncentives: incentives })
    return {
      message: builtTemplate
        .flatMap(({ description }) => description || [])
        .join(' ')
        .trim(),
      isCupo: builtTemplate.some(({ type }) => type === INCENTIVE_TYPE.CUPO || type === INCENTIVE_TYPE.INTRO),
    }
  }
  return { renderMessage }
}
