/*
 * Stacks the sections of the home in one column, led by the amount that can be spent or that was
 * approved. The load status decides whether the full column appears or only the page without
 * credit, and the state of the line in the store decides which amount stands on top. The shortcuts
 * handed in as children are kept in both layouts.
 */
import { CupoState } from '@kuvo/shared-state'
import { Amount } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { BenefitsCarousel } from '../benefits/cards/home/BenefitsCarousel'
import { MarketplaceIncentiveCarousel } from '../benefits/cards/home/MarketplaceIncentiveCarousel'
import { CashAdvanceHomeCard } from '../cash-advance/CashAdvanceHomeCard'
import { AvailableAmount } from '../credit-line/AvailableAmount'
import { InfoIcon } from '../credit-line/InfoIcon'
import { NoCredit } from '../credits/NoCredit'
import { useCreditLoad } from '../loading/useCreditLoad'
import { useReloadOnReturn } from '../loading/useReloadOnReturn'
import { choosePreapproval } from '../offers/choosePreapproval'
import { useAppSelector } from '../state/store'
import { ClosedCupo } from './mini-cupo/ClosedCupo'
import { MiniLending } from './mini-lending/MiniLending'
import { MiniRepay } from './mini-repay/MiniRepay'

/**
 * The credit customer's home: what there is to spend, what to pay next, and what else is there for them. The journey's
 * own shortcuts stand between what is theirs and what is offered.
 */
export function CreditHome({ children }: { children?: ReactNode }) {
  const { loadStatus } = useCreditLoad()
  // The selector yields a boolean, so a change of the line that leaves its availability alone
  // causes no new render through it.
  const isAvailable = useAppSelector(({ lending }) => lending.kuvoCupo.state.value === CupoState.AVAILABLE)
  const styles = useStyles()
  useReloadOnReturn()
  // Only `none` replaces the column. `pending` and `failed` go on to the full one, where a
  // skeleton is added for `pending`.
  if (loadStatus === 'none') {
    return (
      <View style={styles.sections}>
        <NoCredit />
        {children}
      </View>
    )
  }
  return (
    <View style={styles.sections}>
      {loadStatus === 'pending' && <Skeleton rounded={16} style={styles.amount} />}
      {isAvailable ? <AvailableAmount aside={<InfoIcon />} /> : <ApprovedAmount />}
      <MiniRepay />
      {children}
      <ClosedCupo />
      <MiniLending isAmountShown={isAvailable} />
      <CashAdvanceHomeCard />
      <BenefitsCarousel />
      <MarketplaceIncentiveCarousel />
    </View>
  )
}

/** For somebody whose first credit waits to be used. */
function ApprovedAmount() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'credit-home' })
  const preapproval = useAppSelector(({ lending }) => lending.preapproval)
  // Stands in for the available amount whenever the line isn't available, for whatever reason.
  // Somebody with a frozen line and no available preapproval therefore sees nothing here.
  if (choosePreapproval(preapproval) !== 'Available') return null
  // A preapproval without an amount is shown as 0.
  return (
    <View>
      <Text.Body variant="large" intensity="600">
        {t('approved')}
      </Text.Body>
      <Amount value={preapproval.amount ?? 0} />
    </View>
  )
}

/**
 * The skeleton has no content to give it a height, so `amount` sets one and holds the place while
 * loading.
 */
const useStyles = makeStyles((theme) => ({
  sections: { gap: theme.Spacing24 },
  amount: { height: 124 },
}))
