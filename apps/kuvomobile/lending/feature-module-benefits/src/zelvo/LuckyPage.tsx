import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { useEffect } from 'react'
import type { BenefitStatistics } from '../data/documents'
import { DetailPage } from '../details/DetailPage'
import { BenefitsComponents } from '../fragments/BenefitsComponents'
import { BenefitsDetails } from '../fragments/BenefitsDetails'
import { BenefitsFragments } from '../fragments/BenefitsFragments'
import { RedirectionFragment } from '../fragments/RedirectionFragment'
import { StandardHeaderFragment } from '../fragments/StandardHeaderFragment'
import { TermsConditionsLink } from '../fragments/TermsConditionsLink'
import { contextOfRow } from '../texts/contextOfRow'
import { useBenefitTexts } from '../texts/useBenefitTexts'
import { CountingWinnersTracker } from '../winners/WinnersTracker'

interface LuckyPageProps {
  /** Which promise it is about: "zelvo", or one of the credit line's. */
  benefitCopy: string
  state: 'eligible' | 'accomplished' | 'redeemed'
  /** What the sentences name: amounts and counts as people read them. */
  values: Record<string, string | number | undefined>
  /** The only store where purchases take part, and where the prize can be used. */
  allyName?: string
  /** Every so many purchases one wins. */
  interval?: number | null
  expiresAt?: string | null
  termsUrl?: string
  statistics?: BenefitStatistics
  /** Told to the session's record when the page is seen. */
  event?: string
  handleClose: () => void
}

const rows = {
  eligible: [
    ['shopping-cart', 'description-1'],
    ['currency-exchange', 'description-2'],
    ['event-upcoming', 'description-3'],
  ],
  accomplished: [
    ['currency-exchange', 'description-1'],
    ['event-upcoming', 'description-2'],
  ],
  redeemed: [['currency-circle-dollar', 'description-1']],
} as const

/** A purchase that may win something, or has won it. */
export function LuckyPage(props: LuckyPageProps) {
  const { benefitCopy, state, allyName, interval, expiresAt, termsUrl, statistics, event, handleClose } = props
  const text = useBenefitTexts(`lucky.${benefitCopy}.${state}`, `lucky.${state}`)
  const date = getFormattedDate(expiresAt, DateFormats.LARGE_DATE)
  const values = { ...props.values, interval, date, allyName, context: allyName && 'ally' }
  const chances = useBenefitTexts('lucky.chances')
  const messages = ['any', ...(interval ? ['interval'] : [])].map((key) => ({ title: chances(key, values) }))
  const isOpen = state === 'eligible'
  const Header = state === 'accomplished' ? BenefitsDetails.GradientHeaderSection : BenefitsDetails.HeaderSection
  useEffect(() => {
    if (event) AppSessionMonitor.track(event)
  }, [event])

  return (
    <DetailPage handleClose={handleClose}>
      <Header>
        <StandardHeaderFragment caption={text('caption', values)} title={text('title', values)}>
          {state !== 'redeemed' && <BenefitsFragments.AvatarIconGradient icon={isOpen ? 'shooting-star' : 'trophy'} />}
        </StandardHeaderFragment>
      </Header>
      {isOpen && statistics && (
        <CountingWinnersTracker
          showTimer
          messages={messages}
          numbers={statistics.dynamicDiscountGrantedCount}
          counterText={chances('granted')}
        />
      )}
      {isOpen && !statistics && <BenefitsComponents.WinnersTracker showTimer messages={messages} />}
      <BenefitsDetails.InfoItemsContainer>
        {rows[state].map(([icon, key]) => (
          <BenefitsDetails.Item
            key={key}
            icon={icon}
            text={text(key, { ...values, context: contextOfRow(icon, date, allyName) })}
          />
        ))}
        <TermsConditionsLink customUrl={termsUrl} />
      </BenefitsDetails.InfoItemsContainer>
      <RedirectionFragment showOnlyMarketplaceAndSearch />
    </DetailPage>
  )
}
