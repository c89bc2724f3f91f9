import { formatCurrency } from '@kuvo/currency-util-format'
import type { ComponentType } from 'react'
import type { BenefitStatistics, Zelvo } from '../data/documents'
import { useZelvoDatesConfig } from '../data/useZelvoDatesConfig'
import { TERMS_AND_CONDITIONS } from '../vocabulary/benefitCardConstants'
import { LuckyPage } from './LuckyPage'
import { ZelvoBenefitStatus } from './ZelvoBenefitStatus'
import { ZELVO_EVENTS } from './ZelvoEvents'

interface DetailProps {
  zelvo: Zelvo
  statistics?: BenefitStatistics
  handleClose: () => void
}

const common = ({ zelvo, statistics, handleClose }: DetailProps) => ({
  benefitCopy: 'zelvo',
  interval: zelvo.winningTransactionInterval,
  termsUrl: zelvo.termsAndConditionsUrl || TERMS_AND_CONDITIONS.ZELVO,
  statistics,
  handleClose,
})

function EligibleDetail(props: DetailProps) {
  const { challengeExpirationDate } = useZelvoDatesConfig()
  const discount = `${props.zelvo.dynamicDiscount?.calculationPercentage ?? 0}%`
  return (
    <LuckyPage
      {...common(props)}
      state="eligible"
      values={{ discount }}
      expiresAt={challengeExpirationDate}
      event={ZELVO_EVENTS.ELIGIBLE_VIEWED}
    />
  )
}

const GrantedDetail = (props: DetailProps) => (
  <LuckyPage
    {...common(props)}
    state="accomplished"
    values={{ discount: formatCurrency(props.zelvo.dynamicDiscount?.value ?? 0) }}
    expiresAt={props.zelvo.benefitExpiresAt}
    event={ZELVO_EVENTS.GRANTED_VIEWED}
  />
)

const RedeemedDetail = (props: DetailProps) => (
  <LuckyPage
    {...common(props)}
    state="redeemed"
    values={{ discount: formatCurrency(props.zelvo.redeemedDiscountValue ?? 0) }}
    event={ZELVO_EVENTS.REDEEMED_VIEWED}
  />
)

const details: Record<string, ComponentType<DetailProps>> = {
  [ZelvoBenefitStatus.ELIGIBLE]: EligibleDetail,
  [ZelvoBenefitStatus.GRANTED]: GrantedDetail,
  [ZelvoBenefitStatus.REDEEMED]: RedeemedDetail,
}

const getDetailComponent = (status = '') => details[status] ?? EligibleDetail

/** The page of the timed promotion, as far as its client has come. */
export function ZelvoDetail({ zelvo, ...props }: Omit<DetailProps, 'zelvo'> & { zelvo?: Zelvo }) {
  if (!zelvo) return null
  const Detail = getDetailComponent(zelvo.benefitStatus)
  return <Detail {...props} zelvo={zelvo} />
}
