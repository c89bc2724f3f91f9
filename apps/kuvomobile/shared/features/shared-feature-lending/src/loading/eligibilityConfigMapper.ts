import { getToggleWithConfig, LENDING_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import type { LendingState, ZuveriPreapproval } from '@kuvo/shared-state'

type Offer = { copy?: string; value: number; expiration_date?: string; [further: string]: unknown }
type Lists = { lists?: Record<string, Offer>; copies?: Record<string, ZuveriPreapproval['config']> }

/** What the server says of a client's eligibility. */
export type EligibilityConfig = {
  zuveriPreapproval?: Pick<
    ZuveriPreapproval,
    'zuveri' | 'preApprovalZuveriSegment' | 'showDefaultZuveriRcBanner'
  > | null
}

/** The server names a segment; amount, date and texts of the segment's offer stand in the flag's lists. */
export function eligibilityConfigMapper({ zuveriPreapproval }: EligibilityConfig): LendingState['eligibilityConfig'] {
  const segment = zuveriPreapproval?.preApprovalZuveriSegment
  const { lists, copies } = getToggleWithConfig<Lists>(LENDING_FEATURE_TOGGLES.ENABLE_COMPRA_ZUVERI_LISTS_V2, {
    lists: {},
    copies: {},
  })
  const offer = segment ? lists?.[segment] : undefined
  const todayInUtc = new Date().toISOString().slice(0, 10)
  if (!segment || !offer?.expiration_date || offer.expiration_date < todayInUtc) return { zuveriPreapproval: undefined }

  const { copy, value, expiration_date, ...further } = offer
  return {
    zuveriPreapproval: {
      ...zuveriPreapproval,
      ...further,
      amount: value,
      segment,
      expirationDate: expiration_date,
      config: (copy && copies?.[copy]) || {},
    },
  }
}
