/*
 * Shows what somebody has and is offered on credit, in one scrolling page. A hook reads the
 * lending state and picks a component, which the page then draws inside its ScrollView. Loading,
 * failure and the absence of credit are settled first, then the closed, used and empty cases
 * unless an offer can be built; otherwise the list of products stands.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { Repay } from '@kuvo/feature-module-repayment'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { NavbarBottomPadding } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { PurchasesRoutesNavigator, useKuvoNavigation } from '@kuvo/util-navigation'
import type { ComponentType, ReactNode } from 'react'
import { ScrollView, type ScrollViewProps, View } from 'react-native'
import { CashAdvanceCreditCard } from '../cash-advance/CashAdvanceCreditCard'
import { BigCupo } from '../credit-line/BigCupoV2'
import { CelebrationBannerMode, CupoCelebrationBanner } from '../credit-line/CupoCelebrationBanner'
import { FirstPurchase } from '../loans/FirstPurchase'
import { ZuveriCredits } from '../loans/ZuveriCredits'
import { isPreapprovalUsed } from '../offers/choosePreapproval'
import { Eligibility, useEligibilityFactory } from '../offers/EligibilityV2'
import { Preapproval } from '../offers/PreapprovalV2'
import { UsedPreapprovalPage } from '../offers/UsedPreapproval'
import { AllLoansCanceled } from './AllLoansCanceled'
import { BalanceStates, balanceStateOf, hasNothingYet } from './balanceState'
import { Canceled } from './Canceled'
import { CreditsPlaceholderScreen } from './CreditsPlaceholderScreen'
import { PurchasesRedirection } from './PurchasesRedirection'
import { useCreditInstead } from './useCreditInstead'

interface CreditsProps extends Pick<ScrollViewProps, 'onScroll'> {
  /** From the journey, beside the products. */
  offer?: ReactNode
}

export function Credits({ onScroll, offer }: CreditsProps) {
  // This is a component and not an element. It has to be one declared outside the render, since a
  // type created here would be new each time and remount the page.
  const Content = useContent()
  const styles = useStyles()
  // The greeting has margins of its own.
  const inset = Content !== CreditsPlaceholderScreen && styles.inset
  return (
    <ScrollView contentContainerStyle={[styles.content, inset]} scrollEventThrottle={16} onScroll={onScroll}>
      <Content offer={offer} />
    </ScrollView>
  )
}

/**
 * The first rule that matches wins, so their order is their priority. The hooks stand above the
 * first return because React needs them in the same order on every render.
 */
function useContent(): ComponentType<Pick<CreditsProps, 'offer'>> {
  const instead = useCreditInstead()
  const lending = useAppSelector(({ lending }) => lending)
  const state = balanceStateOf(lending)
  // Only whether something was built matters here. With an offer, a Canceled line falls through to
  // Products, where Eligibility has its place.
  const hasOffer = Boolean(useEligibilityFactory().build())
  // Undefined once the credit is loaded, and only then do the rules below count: a line that is
  // NOT_ASSIGNED without loans shows the skeleton while it is pending, not the greeting.
  if (instead) return instead
  // A closed line takes the whole page, unless there is something else to show.
  if (state === BalanceStates.Canceled && !hasOffer) return Canceled
  if (state === BalanceStates.AllLoansCanceled && !hasOffer) return AllLoansCanceled
  if (isPreapprovalUsed(lending) && !hasOffer) return UsedPreapprovalPage
  if (hasNothingYet(lending) && !hasOffer) return CreditsPlaceholderScreen
  return Products
}

/**
 * The fragment makes these direct children of the scroll content, whose gap spaces them. The offer
 * gets its View only when there is one, since an empty View would still take up a gap.
 */
function Products({ offer }: Pick<CreditsProps, 'offer'>) {
  const navigation = useKuvoNavigation()
  return (
    <>
      <BigCupo />
      <CupoCelebrationBanner mode={CelebrationBannerMode.BANNER} />
      <Repay useCase="CREDITS" />
      <FirstPurchase />
      <ZuveriCredits />
      <CashAdvanceCreditCard />
      {offer ? <View>{offer}</View> : null}
      <Preapproval />
      <Eligibility />
      <PurchasesRedirection
        redirectTo={() => {
          // Recorded before leaving, in the same order as in the other shopping links.
          ampli.selectMyPurchases()
          navigation.navigate(PurchasesRoutesNavigator.FEATURE_MODULE_PURCHASES_MAIN)
        }}
      />
      <NavbarBottomPadding />
    </>
  )
}

/**
 * Growing lets a short page fill the screen, while a longer one still scrolls.
 */
const useStyles = makeStyles((theme) => ({
  content: { flexGrow: 1, gap: theme.Spacing24 },
  inset: { paddingTop: theme.Spacing24, paddingHorizontal: theme.Spacing24 },
}))
