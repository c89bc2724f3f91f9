import { useAppSelector } from '@kuvo/shared-feature-lending'
import { PaymentStatus } from '@kuvo/shared-state'
import { Typography, type TypographyColor } from '@kuvo/ui-components-mobile-legacy'
import { useTranslation } from 'react-i18next'

/** Whoever is up to date gets none. */
const bulletColors: Partial<Record<PaymentStatus, TypographyColor>> = {
  [PaymentStatus.PENDING]: 'ColorTextPrimaryDefault',
  [PaymentStatus.DUE_DATE]: 'ColorTextPrimaryDefault',
  [PaymentStatus.SOFT_OVERDUE]: 'ColorTextWarningDefault',
  [PaymentStatus.OVERDUE]: 'ColorTextWarningDefault',
  [PaymentStatus.OVERDUE_CLOSE_DUE_DATE]: 'ColorTextWarningDefault',
  [PaymentStatus.OVERDUE_THRESHOLD]: 'ColorTextDangerStrong',
}

export interface PaymentsScreenTabTitleProps {
  selected: boolean
}

/** Says already on the tab that there is something to pay. */
export function PaymentsScreenTabTitle({ selected }: PaymentsScreenTabTitleProps) {
  const { t } = useTranslation('feature-module-lending')
  const paymentStatus = useAppSelector(({ lending }) => lending.financialStatus.paymentStatus)
  const bullet = paymentStatus && bulletColors[paymentStatus]
  return (
    <>
      {bullet && (
        <Typography variant="ActionSmDefault" color={bullet} aria-hidden>
          ●
        </Typography>
      )}
      <Typography variant="ActionSmDefault" color={selected ? 'ColorTextPrimaryDefault' : 'ColorTextBaseWeakest'}>
        {t('screens-tabs.payments')}
      </Typography>
    </>
  )
}
