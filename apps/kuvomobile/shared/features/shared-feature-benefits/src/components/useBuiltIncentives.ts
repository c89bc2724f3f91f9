import type { LendingIncentive } from '@kuvo/shared-state'
import { useState } from 'react'
import { useIncentivesModal } from '../templates/useIncentivesModal'
import { useIncentivesTemplateRender } from '../templates/useIncentivesTemplateRender'

/** The server's words for each incentive. They stay as they are while somebody reads them. */
export function useBuiltIncentives(incentives: LendingIncentive[]) {
  const { renderMessage } = useIncentivesModal({ incentives })
  const builder = useIncentivesTemplateRender()
  const [{ componentTemplate, builtTemplate }] = useState(() => renderMessage(builder))
  return { description: componentTemplate?.description, items: builtTemplate }
}
