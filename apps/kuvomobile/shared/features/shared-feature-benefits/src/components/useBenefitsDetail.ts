import type { LendingIncentive } from '@kuvo/shared-state'
import { usePromoBadge } from '../promotion/usePromoBadge'
import { extractTerms } from '../templates/templates'
import { useIncentivesModal } from '../templates/useIncentivesModal'
import { useIncentivesTemplateRender } from '../templates/useIncentivesTemplateRender'

/** What the sheet and the dialog tell about these incentives. */
export function useBenefitsDetail(incentives: LendingIncentive[]) {
  const { renderMessage } = useIncentivesModal({ incentives })
  const { componentTemplate, builtTemplate: entries } = renderMessage(useIncentivesTemplateRender())
  const { shouldShowBadge, badgeVariant } = usePromoBadge({ incentives })

  const first = extractTerms(entries)
  const isShared = entries.every(
    ({ terms, termsLink, expiration }) =>
      terms === first.terms && termsLink === first.termsLink && expiration === first.expiration,
  )
  return {
    heading: componentTemplate?.description,
    entries,
    badge: shouldShowBadge ? badgeVariant : undefined,
    /** The small print, where all entries have the same; else each one brings its own. */
    sharedTerms: isShared ? first : undefined,
  }
}
