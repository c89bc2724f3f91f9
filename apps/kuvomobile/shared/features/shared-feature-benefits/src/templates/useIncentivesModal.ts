import type { LendingIncentive } from '@kuvo/shared-state'
import type { TemplateBuilder } from './useIncentivesTemplateRender'

/** The incentives one by one, in the same words on every screen. */
export function useIncentivesModal({ incentives }: { incentives: LendingIncentive[] }) {
  const renderMessage = ({ extractBuiltTemplates }: TemplateBuilder) =>
    extractBuiltTemplates({
      screenName: 'GENERAL',
      componentName: 'incentives-awareness',
      clientIncentives: incentives,
    })
  return { renderMessage }
}
