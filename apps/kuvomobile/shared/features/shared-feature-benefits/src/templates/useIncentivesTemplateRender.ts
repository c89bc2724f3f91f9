import { type LendingIncentive, useAuth } from '@kuvo/shared-state'
import { useZeroPercentClients } from '../promotion/useZeroPercentToggles'
import { normalizeBFFIncentives } from './templates'
import { useIncentivesTemplateBuild } from './useIncentivesTemplateBuild'

interface Request {
  /** The route name of the screen that shows the texts, or "GENERAL". */
  screenName: string
  componentName: string
  clientIncentives: LendingIncentive[]
}

/** The server's words for somebody's incentives, for one place in the app. */
export function useIncentivesTemplateRender() {
  const { marketplaceOffer } = useAuth()
  const { isZeroPercentClientsEnabled } = useZeroPercentClients()
  const { buildTemplate, extractTemplate } = useIncentivesTemplateBuild()
  const templateConfig = isZeroPercentClientsEnabled ? normalizeBFFIncentives(marketplaceOffer?.incentives) : []

  const extractBuiltTemplates = ({ screenName, componentName, clientIncentives }: Request) => {
    const componentTemplate = extractTemplate({ componentName, screenName, templateConfig })
    const builtTemplate = buildTemplate({ channel: 'MARKETPLACE', clientIncentives, componentTemplate })
    return { componentTemplate, builtTemplate }
  }
  return { extractBuiltTemplates }
}

export type TemplateBuilder = Pick<ReturnType<typeof useIncentivesTemplateRender>, 'extractBuiltTemplates'>
